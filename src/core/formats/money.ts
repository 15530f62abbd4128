import { groupedNumber } from './groupedNumber'

/** An amount without its currency sign: 1234.5 becomes "1.234,50". */
export function formatMoney(
  amount: number | string | null = 0,
  decimals: number | string = 2,
  thousands = '.',
  decimal = ',',
) {
  const places = Math.abs(Number(decimals))
  return groupedNumber(Number(amount), Number.isNaN(places) ? 2 : places, thousands, decimal)
}

/** A count in groups of three digits; nothing for 0. */
export const formatNumber = (value: number | null | undefined) => (value ? groupedNumber(value, 0) : '')

/** The cents of a price text, as digits: "R$ 1.299,90" gives "129990", "R$ 10" gives "1000". */
export function moneyInCentsFormat(price: string) {
  const [reais = '', cents = ''] = price.split(',').map((part) => part.replace(/\D/g, ''))
  return reais + cents.slice(0, 2).padEnd(2, '0')
}

/** A product's price as a number: 1299.9 for "R$ 1.299,90", and 0 without a price. */
export const formatProductPriceNumber = (product: { price?: string | null } | null | undefined) =>
  product?.price ? Number(moneyInCentsFormat(product.price)) / 100 : 0

/** A price as a plain number's text: "1299.9" for "R$ 1.299,90". A text without an amount stays. */
export const priceToValueString = (price: string | number) =>
  typeof price === 'string' && /\d/.test(price) ? String(formatProductPriceNumber({ price })) : String(price)
