import { groupedNumber } from '../../core/formats'

/** "R$ 1.234,50" for 1234.5. Anything but a number is returned unchanged. */
export function toMoney(amount: number): string
export function toMoney(amount?: number | null): string | null | undefined
export function toMoney(amount?: number | null) {
  return typeof amount === 'number' && !Number.isNaN(amount) ? `R$ ${groupedNumber(amount, 2)}` : amount
}
