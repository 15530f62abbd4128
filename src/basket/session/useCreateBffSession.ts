import { useQuery } from '@tanstack/react-query'
import type { BffScreenResponse } from '../bff/protocol'
import { metricsCartOf } from '../bff/readers'
import { getCurrentRoute } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { dispatchPageLoad } from './analytics/dispatchers'
import { isChosenElsewhere } from './agreedPlace'
import { mayRetry, replaceByScreenOf, routeOf, storeAnswer } from './answers'
import { createAppSessionStateless } from './createSession'
import { queryCache, queryKeys, runningConfig } from './queryCache'
import { isAwaitedOn, takeTurn } from './sessionSteps'

type SessionOptions = {
  dontAllowEmptyComponents?: boolean
  onSuccess?: (answer: BffScreenResponse) => void
}

/** Opens the session on its first use, and again with each `refetch`. */
export function useCreateBffSession({ dontAllowEmptyComponents = false, onSuccess }: SessionOptions = {}) {
  const open = async () => {
    // At the start the navigator may not have its first screen, the basket, yet.
    const place = getCurrentRoute() ?? ROUTES.BASKET
    const wasActing = isAwaitedOn(place)
    const { linkedDelivery } = runningConfig()
    const answer = await takeTurn({ send: createSession, keep: storeAnswer, mayRetry })
    if (!answer) throw new Error('Sessão de outro cliente')
    // Another basket may have opened over this one meanwhile. Then the session is for the link of that one.
    linkedDelivery?.end()
    runningConfig().linkedDelivery?.end()
    const cart = metricsCartOf(answer)
    if (cart) dispatchPageLoad(cart)
    if (dontAllowEmptyComponents && answer.components?.length === 0)
      throw new Error('No components found on BFF response.')
    // Customers who are changing something on a screen over the basket, such as its coupon, stay to see the result.
    const isActing = wasActing || isAwaitedOn(place)
    if (!isActing || answer.screen !== ROUTES.BASKET) replaceByScreenOf(answer, place)
    onSuccess?.(answer)
    return answer
  }
  return useQuery({ queryKey: queryKeys.session, queryFn: open, retry: false }, queryCache())
}

/**
 * Opens the session, and opens it again if the customer has meanwhile chosen another place, or opened the basket anew:
 * then something may have been bought, too.
 */
async function createSession(): Promise<BffScreenResponse> {
  // Each opening of the basket has a record of its own here.
  const { linkedDelivery: asked } = runningConfig()
  const answer = await createAppSessionStateless()
  if (!routeOf(answer)) throw new Error('Sessão sem tela')
  const isElsewhere = await isChosenElsewhere()
  const { linkedDelivery: latest = asked } = runningConfig()
  return isElsewhere || latest !== asked ? createSession() : answer
}
