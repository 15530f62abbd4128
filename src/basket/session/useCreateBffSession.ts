import { useQuery } from '@tanstack/react-query'
import { dispatchPageLoad } from './analytics/dispatchers'
import { mayRetry, replaceByScreenOf, storeAnswer } from './answers'
import { createAppSessionStateless } from './createSession'
import type { BffScreenResponse } from './protocol'
import { queryCache, queryKeys } from './queryCache'
import { metricsCartOf } from './readers'
import { customerEra, sessionSteps } from './sessionSteps'
import { isEmpty } from './useBffScreen'

type SessionOptions = {
  dontAllowEmptyComponents?: boolean
  onSuccess?: (answer: BffScreenResponse) => void
}

/** The session, opened when this is first used and again with each `refetch`. */
export function useCreateBffSession({ dontAllowEmptyComponents = false, onSuccess }: SessionOptions = {}) {
  const open = async () => {
    const era = customerEra()
    const answer = await sessionSteps().take({ send: createSession })
    if (!answer) throw new Error('Sessão de outro cliente')
    if (era !== customerEra()) return answer
    const cart = metricsCartOf(answer)
    if (cart) dispatchPageLoad(cart)
    if (dontAllowEmptyComponents && isEmpty(answer)) throw new Error('No components found on BFF response.')
    replaceByScreenOf(answer)
    onSuccess?.(answer)
    return answer
  }
  return useQuery({ queryKey: queryKeys.session, queryFn: open, retry: mayRetry }, queryCache())
}

async function createSession() {
  const era = customerEra()
  const answer = await createAppSessionStateless()
  if (!answer.screen) throw new Error('Sessão sem tela')
  if (era === customerEra()) storeAnswer(answer)
  return answer
}
