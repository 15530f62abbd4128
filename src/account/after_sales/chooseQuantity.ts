import type { AfterSalesRecord, Option, QuantityOption } from './AfterSalesRecord'
import { getRefundOptions, setInitialOptions, setQuantity } from './afterSalesSlice'
import { ways, type Way } from './ways'

/** Chooses the number of units, which also determines the ways to refund. */
export const chooseQuantity = (way: Way, option: QuantityOption, index: number) => [
  setQuantity(option, index),
  ...(ways[way].refunds ? [getRefundOptions(option)] : []),
]

/** Chooses the quantity when there is only one option. */
export function chooseOnlyQuantity(way: Way, { quantityOptions = [] }: AfterSalesRecord) {
  const [only, another] = quantityOptions
  return only && !another ? chooseQuantity(way, only, 0) : []
}

/** Chooses between return and exchange. */
export const chooseWay = (option: Option, index: number, record: AfterSalesRecord) => [
  setInitialOptions(option, index, record),
  ...(option.id === 'RETURN' ? chooseOnlyQuantity('RETURN', { ...record, ...record.return }) : []),
  ...(option.id === 'EXCHANGE' ? chooseOnlyQuantity('EXCHANGE', { ...record, ...record.exchange }) : []),
]
