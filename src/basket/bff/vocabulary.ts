/** A record in which each value equals its key. */
export const named = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key }

/** The kinds of component that the basket's back end describes a screen with: each one's `rel`. */
export const BFF_COMPONENTS = {
  WALLET: 'wallet',
  COUPON: 'coupon',
  COUPON_PROMOTION: 'coupon-promotion',
  APPLIED_COUPON: 'applied-coupon',
  SUMMARY: 'summary',
  DELIVERY: {
    REL: 'delivery',
    BEHAVIOURS: named('ZIPCODE', 'VIRTUAL', 'ADDRESS', 'VISIBLE', 'PICKUPINSTORE'),
  },
  METRICS: 'metrics',
  PRODUCT_LIST: 'product-list',
  PRODUCT: 'product',
  ONLINE_BASKET: 'online-basket',
  O2O_BASKET_LIST: 'o2o-basket-list',
  BASKET_ACTIONS: 'basket-actions',
  O2O_BASKET: 'o2o-basket',
  STORE_INFO: 'store-info',
  WARNINGS: 'warnings',
  OUT_OF_STOCK_MODAL: 'out-of-stock-modal',
  ERROR: 'error',
  TICKET_LIST: 'ticket-list',
  TICKET_INPUT: 'ticket-input',
  WALLET_DEEP_LINK: 'wallet-deep-link',
  SHOW_ALL_BASKETS_BUTTON: 'show-all-baskets-button',
  O2O_CONFLICT_MODAL: 'o2o-conflict-modal',
} as const

/** The screens that an answer can name. All but the delivery are routes of the basket. */
export const BFF_SCREENS = named('BASKET_SELECTION', 'BASKET', 'TICKET', 'EMPTY_BASKET', 'DELIVERY')

/** What a customer can do in a session. */
export const BFF_ACTIONS = named(
  'GO_TO_SELECTED_BASKET',
  'GO_TO_BASKET_SELECTION',
  'REMOVE_OUT_OF_STOCK_PRODUCTS',
  'FINALIZE_WITH_WALLET',
  'GO_TO_COUPON',
  'GO_TO_DELIVERY',
  'CHANGE_QUANTITY',
  'FAVORITE_PRODUCT',
  'REMOVE_PRODUCT',
  'APPLY_COUPON',
  'ADD_SERVICE',
  'REMOVE_SERVICE',
  'REMOVE_COUPON',
  'RESOLVE_CONFLICT',
  'REMOVE_CART_FROM_VALET',
)
export const SELECT_DELIVERY = 'SELECT_DELIVERY'
export type BffActionType = keyof typeof BFF_ACTIONS | typeof SELECT_DELIVERY

export const DEFAULT_BFF_COMPONENT_BEHAVIOURS = named('VISIBLE', 'HIDDEN', 'BLOCKED', 'LOADING')
export const PRODUCT_COMPONENT_TAGS = named('PRIME', 'PRESALE', 'VIRTUAL', 'SERVICES', 'PICK_UP_IN_STORE')
export const PRODUCT_COMPONENT_ACTIONS = named('FAVORITE_PRODUCT', 'REMOVE_PRODUCT')

export const QUERY_STATUS = {
  LOADING: 'loading',
  ERROR: 'error',
  SUCCESS: 'success',
  IDLE: 'idle',
} as const
export type QueryStatus = (typeof QUERY_STATUS)[keyof typeof QUERY_STATUS]
