import type { Id } from '../../core/answers'
import type { AfterSalesState, BankAccount } from './AfterSalesState'
import { ways, type Way } from './ways'

type Choices = Pick<
  AfterSalesState,
  'data' | 'selectedValues' | 'carrierOptions' | 'chooseProducts' | 'quantity'
>

/** Whether the customer has made every choice that the request needs. */
export function isComplete(way: Way, state: Choices) {
  const { data, selectedValues, carrierOptions, chooseProducts, quantity } = state
  const hasReasons = Boolean(data?.[0]?.reasonOptions?.length)
  const { bank, exchangeType } = selectedValues
  const made = Object.values(selectedValues).map(({ id }) => id)
  const isSimilar = exchangeType?.obj.id === 'SIMILAR_PRODUCT'
  return (
    ways[way].requires.every((id) => made.includes(id) || (id === 'REASON' && !hasReasons)) &&
    (!carrierOptions || Boolean(selectedValues.carrierOptions)) &&
    (!bank || isAccount(bank.obj)) &&
    (!isSimilar || chooseProducts.totalQuantity === quantity.quantity)
  )
}

const isAccount = ({ id = '', agencyId, agencyDigit, account, digit }: BankAccount) =>
  Boolean(String(id) && agencyId && account && digit && (agencyDigit || !hasAgencyDigit(id)))

/** Only this bank has a check digit after the agency. */
export const hasAgencyDigit = (bankId?: Id) => bankId === '001' || bankId === 1
