/** One section of a screen, as the basket's back end describes it. */
export type BffComponent = {
  /** Its kind, one of `BFF_COMPONENTS`. */
  rel?: string
  /** The variant to draw it in; each kind has its own. */
  behaviour?: string
  /** Its data, or the components that it holds. */
  payload?: unknown
  id?: string
  /** The A/B test that it belongs to, as JSON. */
  experiment?: string
}

/** The session's state. The app keeps it for each screen, and sends it back as it came. */
export type BffSessionMeta = {
  customerToken?: string
  cartId?: string
  /** The customer's variant in the payment's A/B test, for analytics. */
  paymentNativeAB?: string
} & Record<string, unknown>

/** What every request of a session answers: the screen to show next. */
export type BffScreenResponse = {
  screen?: string
  meta?: BffSessionMeta
  components?: BffComponent[]
}

export type BffActionRequest = {
  type: string
  meta: BffSessionMeta | null
  payload: object
}

/** What opens a session: who comes with which cart, to which place, and what led here. */
export type BffSessionCreateRequest = {
  hasWalletAppInstalled?: boolean
  customerId?: string
  cartId?: string | null
  qarvContext: {
    qarvSid?: string
    qarvUid?: string
    qarvPid?: string
    qarvOpn?: string
    qarvEPar?: string
    qarvChave?: string
    qarvFranq?: string
    os?: string
    utmCampaign?: string
    utmSource?: string
    utmMedium?: string
    utmContent?: string
  }
  valetId?: string
  zipCode?: string
  addressId?: string
  temporaryWishlistId?: string
  preferredFreightOptionId?: string
  shouldBypassCartContext?: boolean
}
