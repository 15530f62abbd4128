/*
 * Describes the part of the back end's answer that holds the costs, and builds the reader that
 * takes an unknown value to that shape. The small readers for a total are composed into the large
 * one, which the summary runs before mapping. The names for steps and behaviours here are what the
 * components compare against.
 */
import { fieldsOf, listOf, readNumber, readText } from '../../../core/answers'
import { named } from '../../bff/vocabulary'

/** What the back end says about the order's costs, in reais. Any of it may be missing or null. */
export type BffSummaryPayload = {
  previews?: BffPreview[] | null
  payment?: {
    bestInterestlessInstallment?: number | null
    totalWithInstallment?: number | null
    totalWithoutInstallment?: number | null
  } | null
  freight?: Child<Total>
  prime?: Total
  coupon?: Child<Total>
  products?: { total?: number | null; quantity?: number | null } | null
  minimumCart?: Child<{ minimumValue?: number | null; missingValue?: number | null }>
  actions?: SummaryAction | null
}
type Total = { total?: number | null } | null
/**
 * Freight, coupon and minimum cart wrap their figures in a payload, beside an optional behaviour.
 * Prime, products and payment carry theirs directly.
 */
type Child<Payload> = { behaviour?: string; payload?: Payload | null } | null

export type BffPreview = {
  paymentOptionId?: string
  /**
   * In each of these figures null and 0 differ: null means not given, and the mapping decides what
   * stands in for it.
   */
  total?: number | null
  discountPercentage?: number | null
  cashback?: number | null
  bestInstallment?: number | null
}

/** The next step that the back end offers. */
export type SummaryAction = {
  /**
   * A plain string, not a union of the known steps, so code that switches on it needs a case for
   * unknown ones.
   */
  behaviour?: string
  payload?: {
    /** What the shell's checkout needs. */
    paymentCookies?: Record<string, unknown>
    storeDeepLink?: string
  } | null
}

/**
 * Defined before readSummary because that reader is built as the module loads and uses these
 * constants at once.
 */
const total = fieldsOf({ total: readNumber })
const totalChild = fieldsOf({ behaviour: readText, payload: total })

export const readSummary = fieldsOf<BffSummaryPayload>({
  previews: listOf<BffPreview>({
    paymentOptionId: readText,
    total: readNumber,
    discountPercentage: readNumber,
    cashback: readNumber,
    bestInstallment: readNumber,
  }),
  payment: fieldsOf({
    bestInterestlessInstallment: readNumber,
    totalWithInstallment: readNumber,
    totalWithoutInstallment: readNumber,
  }),
  freight: totalChild,
  prime: total,
  coupon: totalChild,
  products: fieldsOf({ total: readNumber, quantity: readNumber }),
  minimumCart: fieldsOf({ payload: fieldsOf({ minimumValue: readNumber, missingValue: readNumber }) }),
  actions: fieldsOf({ behaviour: readText, payload: fieldsOf({ storeDeepLink: readText }) }),
})

/**
 * A name added here also needs a case in SummaryButtons; without one, its switch draws no button
 * for that step.
 */
export const SUMMARY_ACTIONS = named(
  'GO_TO_PAYMENT',
  'ONLY_OUT_OF_STOCK_PRODUCTS',
  'NOT_REACHED_MINIMUM_CART_VALUE',
  'HAS_WALLET',
)

export const SUMMARY_BFF_COMPONENT_BEHAVIOURS = named('VISIBLE', 'VISIBLE_WITH_PREVIEWS', 'EMPTY', 'LOADING')
