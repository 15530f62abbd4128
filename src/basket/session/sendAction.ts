import { appEvents } from '../../core/events'
import type { BffScreenResponse } from '../bff/protocol'
import { BFF_ACTIONS, BFF_SCREENS } from '../bff/vocabulary'
import { mayRetry, storeAnswer } from './answers'
import { sessionMetaOf } from './queryCache'
import { createSessionActionRequestFromMeta } from './sessionRequests'
import { customerEra, takeTurn } from './sessionSteps'
import { decidedBy, type Action } from './stepSubjects'

export type Step = { screen: string; action: Action }

/**
 * Takes a step on a screen and keeps the answer. A second press gives nothing, and a step whose place a newer one took
 * has no answer.
 */
export const sendAction = (step: Step) =>
  takeTurn({
    decides: decidedBy(step.action),
    as: step.action,
    send: () => send(step),
    keep: storeAnswer,
    mayRetry,
  })

/** The steps that take lines out of the cart. The shell hears of some of them alone. */
const emptying = new Set<string>([
  BFF_ACTIONS.REMOVE_PRODUCT,
  BFF_ACTIONS.FAVORITE_PRODUCT,
  BFF_ACTIONS.RESOLVE_CONFLICT,
  BFF_ACTIONS.REMOVE_OUT_OF_STOCK_PRODUCTS,
])

/** The steps to screens that open ahead of their answer. */
const waysTo = new Map<string, string>([
  [BFF_SCREENS.DELIVERY, BFF_ACTIONS.GO_TO_DELIVERY],
  [BFF_SCREENS.TICKET, BFF_ACTIONS.GO_TO_COUPON],
])

async function send({ screen, action }: Step): Promise<BffScreenResponse> {
  const era = customerEra()
  const way = waysTo.get(screen)
  // The step that led there may have failed.
  if (way && !sessionMetaOf(screen)) {
    const answer = await send({ screen: BFF_SCREENS.BASKET, action: { type: way } })
    if (era !== customerEra()) throw new Error('Sessão de outro cliente')
    storeAnswer(answer)
  }
  const answer = await createSessionActionRequestFromMeta({ screen, action })
  // Whatever has answered, it wasn't the session: the step may not count as taken.
  if (!answer?.screen) throw new Error('Passo sem tela')
  if (emptying.has(action.type)) appEvents.emit('cartChanged', undefined)
  return answer
}
