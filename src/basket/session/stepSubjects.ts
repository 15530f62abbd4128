import type { BffActionType } from '../bff/vocabulary'

export type Action = { type: string; payload?: object }

/** Steps that take each other back. */
const subjects: Partial<Record<BffActionType, string>> = {
  ADD_SERVICE: 'service',
  REMOVE_SERVICE: 'service',
  APPLY_COUPON: 'coupon',
  REMOVE_COUPON: 'coupon',
}
/** What a step is about, in its payload; the rest says how it goes. Of the baskets only one is chosen. */
type About = { lineId?: string; serviceId?: string; serviceOptionId?: string; cartId?: string }

/** What a step decides, as the service of a line. */
export function decidedBy({ type, payload = {} }: Action) {
  const { lineId, serviceId, serviceOptionId, cartId } = payload as About
  const subject = new Map(Object.entries(subjects)).get(type) ?? type
  return [subject, lineId, serviceId, serviceOptionId, type !== 'GO_TO_SELECTED_BASKET' && cartId].join(' ')
}
