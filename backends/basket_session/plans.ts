import { totalsIn } from './delivery'
import type { Visit } from './session'

/** The plans to pay the order with a card, each with its price in cents and its monthly interest in per cent. */
export function plansOf(visit: Visit) {
  const { total, payments } = totalsIn(visit)
  return [
    { quantity: 1, cents: payments('card').cents, interestRate: 0 },
    { quantity: 3, cents: total, interestRate: 0 },
    { quantity: 10, cents: Math.round(total * 1.12), interestRate: 1.99 },
  ]
}
export type Plan = ReturnType<typeof plansOf>[number]
export const reais = (cents: number) => Math.round(cents) / 100
