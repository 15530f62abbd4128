/** What the back end tells of the order's costs, in reais. Any of it may be missing. */
export type BffSummaryPayload = {
  previews?: BffPreview[]
  payment?: {
    bestInterestlessInstallment?: number
    totalWithInstallment?: number
    totalWithoutInstallment?: number
  }
  freight?: Child<{ total?: number }>
  prime?: { total?: number }
  coupon?: Child<{ total?: number }>
  products?: { total?: number; quantity?: number }
  minimumCart?: { payload?: { minimumValue?: number; missingValue?: number } }
  actions?: SummaryAction
}
type Child<Payload> = { behaviour?: string; payload?: Payload }

export type BffPreview = {
  paymentOptionId?: string
  total?: number
  discountPercentage?: number
  cashback?: number
  bestInstallment?: number
}

/** The way on that the back end offers. */
export type SummaryAction = Child<{
  /** What the shell's checkout needs. */
  paymentCookies?: Record<string, unknown>
  storeDeepLink?: string
}>

export const SUMMARY_ACTIONS = {
  GO_TO_PAYMENT: 'GO_TO_PAYMENT',
  ONLY_OUT_OF_STOCK_PRODUCTS: 'ONLY_OUT_OF_STOCK_PRODUCTS',
  NOT_REACHED_MINIMUM_CART_VALUE: 'NOT_REACHED_MINIMUM_CART_VALUE',
  HAS_WALLET: 'HAS_WALLET',
} as const

export const SUMMARY_BFF_COMPONENT_BEHAVIOURS = {
  VISIBLE: 'VISIBLE',
  VISIBLE_WITH_PREVIEWS: 'VISIBLE_WITH_PREVIEWS',
  EMPTY: 'EMPTY',
  LOADING: 'LOADING',
} as const
