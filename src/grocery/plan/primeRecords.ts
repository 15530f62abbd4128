/** The partner's subscription, which brings deliveries without a fee. */
export type Plan = {
  id?: number
  /** In reais a month. */
  price?: number
  /** Days that cost nothing. */
  bonus_days?: number
  /** The first one holds the minimum order for free delivery. */
  benefits?: { minOrderValue?: number | string }[] | null
  /** What the first month costs. */
  promotion?: { value: number } | null
  trialInterval?: number
}
export type Subscription = { id?: unknown; subscription?: unknown }

export type PrimeState = { data: Plan; subscriptionUser: Subscription; pending: object }
