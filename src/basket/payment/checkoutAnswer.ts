/** A plan to pay in instalments: the monthly interest and the yearly cost in percent. */
export type InstallmentOption = {
  quantity: number
  value?: number
  total?: number
  interestRate?: number
  annualCET?: number
}

export type SavedCard = {
  savedCardId?: string
  lastNumbers?: string
  /** Year and month. */
  validity?: string
  securityCodeLength?: number
}

/** The order's costs with one plan. */
export type PlanSummary = {
  installmentQuantity: number
  details?: { discounts?: number; freightPrice?: number; prime?: number; total?: number }
}
