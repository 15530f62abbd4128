import { getBffData } from '../store/bffData'
import { findBffPayload } from '../bff/readers'
import type { BasketState } from '../store/basketStore'
import type { InstallmentOption, PlanSummary, SavedCard } from './checkoutAnswer'

export const getBffResponse = ({ paymentDomain }: BasketState) => paymentDomain.data
export const isFetching = ({ paymentDomain }: BasketState) => paymentDomain.status === 'REQUESTED'
export const getPaymentError = (state: BasketState) =>
  getBffData(state).find(({ rel }) => rel === 'checkoutError')

/** Before the payment step, the session's components of these names may hold something else than lists. */
function listOf<Item>(state: BasketState, rel: string) {
  const payload = findBffPayload<Item[]>(getBffData(state), rel, [])
  return Array.isArray(payload) ? payload : []
}
const installmentsOf = (state: BasketState) => listOf<InstallmentOption>(state, 'installments')

export const getSavedCard = (state: BasketState) =>
  findBffPayload<SavedCard>(getBffData(state), 'credit-card')

export function getPaymentMethodCard(state: BasketState) {
  const { lastNumbers, validity, securityCodeLength } = getSavedCard(state)
  return { lastNumbers, validity, securityCodeLength, installments: installmentsOf(state) }
}

/** The chosen plan; undefined if the session doesn't offer it. */
export const getSelectedInstallment = (state: BasketState) =>
  installmentsOf(state).find(({ quantity }) => quantity === state.payment.installmentQuantity)

/** What the order costs with the chosen plan. */
export function getSummaryInfo(state: BasketState) {
  const plan = listOf<PlanSummary>(state, 'summary').find(
    ({ installmentQuantity }) => installmentQuantity === state.payment.installmentQuantity,
  )
  const { freightPrice, prime = 0, total } = plan?.details ?? {}
  return { discounts: getDiscounts(plan), freightPrice, primePrice: prime, total }
}

export const getDiscounts = (plan?: PlanSummary) =>
  plan?.details?.discounts ? [{ title: 'descontos', value: plan.details.discounts }] : []
