import { groupedNumber, writeDate } from '../../core/formats'

type Amount = number | string | null | undefined

// A price of zero is no price: it gives nothing to write.
const written = (value: Amount, decimals: number) => (value ? groupedNumber(Number(value), decimals) : null)

/** 1234.5 as "1.234,50". */
export const formatFloat = (value: Amount) => written(value, 2)

/** 1234567 as "1.234.567". */
export const formatInt = (value: Amount) => written(value, 0)

/** 1999.9 as "R$ 1.999,90"; zero and a missing value as an empty text. */
export function formatMoney(value: Amount) {
  const amount = formatFloat(value)
  return amount ? `R$ ${amount}` : ''
}

/** The day of a date, a time in milliseconds or a date text, as "17/12/2026". */
export const formatDate = (value: Date | number | string) => writeDate(value, 'DD/MM/YYYY')
