import { interest, planOf, type Plan } from '../catalogue/payments'
import { totalsIn } from './delivery'
import type { Visit } from './session'

const smallestInstalment = 1000

/** The plans to pay the order with a card: free of interest up to as many parts as the basket promises. */
export function plansOf(visit: Visit): Plan[] {
  const { total, payments } = totalsIn(visit)
  const { cents, installments: free } = payments('card')
  const freeOnes = [...new Set([3, free])].filter((quantity) => quantity > 1 && quantity <= free)
  const longest = free + 6
  return [
    planOf(cents, 1, 0),
    ...freeOnes.map((quantity) => planOf(total, quantity, 0)),
    ...(total < longest * smallestInstalment ? [] : [planOf(total, longest, interest.card)]),
  ]
}
export const reais = (cents: number) => Math.round(cents) / 100
