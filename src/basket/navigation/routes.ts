/** The basket's screens, by the names under which the navigator knows them. */
export const ROUTES = {
  BASKET: 'BASKET',
  FREIGHT: 'SELECTED_FREIGHT',
  APP_LOADING: 'APP_LOADING',
  ADDRESSES: 'ADDRESSES',
  PAYMENT: 'PAYMENT',
  TICKET: 'TICKET',
  COUPON_PROMOTION: 'COUPON_PROMOTION',
  THANKS: 'THANKS',
  BASKET_SELECTION: 'BASKET_SELECTION',
  EMPTY_BASKET: 'EMPTY_BASKET',
} as const
export type RouteName = (typeof ROUTES)[keyof typeof ROUTES]
