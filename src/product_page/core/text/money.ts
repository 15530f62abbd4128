import { groupedNumber } from '../../../core/formats'

type Amount = number | string | null

/** A price such as "R$ 1.234,50"; nothing for 0. */
export const formatMoney = (value?: Amount) => (value ? `R$ ${formatFloat(value)}` : '')

export const formatFloat = (value?: Amount) => (value ? groupedNumber(Number(value), 2) : null)
export const formatInt = (value?: Amount) => (value ? groupedNumber(Number(value), 0) : null)
