import type { BffActionType } from '../bff/vocabulary'

export type Action = { type: string; payload?: object }

/** Actions that undo each other. */
const subjects: Partial<Record<BffActionType, string>> = {
  ADD_SERVICE: 'service',
  REMOVE_SERVICE: 'service',
  APPLY_COUPON: 'coupon',
  REMOVE_COUPON: 'coupon',
}
/** The fields that say what an action changes; the others are the new value. So is `cartId` when a basket is chosen. */
type About = { lineId?: string; serviceId?: string; serviceOptionId?: string; cartId?: string }

/** What an action changes, such as a service of a line. A newer action for the same replaces it. */
export function decidedBy({ type, payload = {} }: Action) {
  const { lineId, serviceId, serviceOptionId, cartId } = payload as About
  const subject = new Map(Object.entries(subjects)).get(type) ?? type
  return [subject, lineId, serviceId, serviceOptionId, type !== 'GO_TO_SELECTED_BASKET' && cartId].join(' ')
}
