import { logFailure } from '../../core/failures'
import type { Delivery } from './Delivery'
import type { Rule } from './rules'

/** The text of the first rule that applies. Data that can't be read costs only this text, not the whole basket. */
export function tellDelivery(rules: readonly Rule[], read: () => Delivery | undefined) {
  try {
    const delivery = read()
    for (const rule of delivery ? rules : []) {
      const text = rule(delivery!)
      if (text !== undefined) return text
    }
  } catch (failure) {
    logFailure('An error ocurred during a freight message handler execution', failure)
  }
  return ''
}
