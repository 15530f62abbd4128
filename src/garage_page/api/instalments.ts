import { listOf, readNumber } from '../../core/answers'
import { formatMoney } from '../../core/formats'

export type Plan = { quantity: number; value: number; total: number; interestRate: number }

export const readPlans = listOf<Plan>(
  { quantity: readNumber, value: readNumber, total: readNumber, interestRate: readNumber },
  'value',
)
type Priced = { salesPrice: number }

/** The last plan of the list that is free of interest. */
const longestFreePlan = (plans: readonly Plan[] = []) =>
  plans.findLast(({ interestRate }) => interestRate === 0)

/** "10x de R$ 12,34 sem juros"; nothing where all is paid at once. */
export function instalmentSentence(plans: readonly Plan[] = []) {
  const plan = longestFreePlan(plans)
  return plan && plan.quantity > 1 ? `${plan.quantity}x de R$ ${formatMoney(plan.value)} sem juros` : ''
}

/** What speaks for the brand's own card: a better price, more instalments, or at least its points. */
export function brandCardSentence(
  offers: readonly Priced[],
  cardPlans: readonly Plan[],
  brandPlans: readonly Plan[],
  points: { name?: string; interator?: number } = {},
) {
  const [first] = brandPlans
  const last = brandPlans.at(-1)
  if (!first || !last) return ''
  const { quantity = 0, value = 0, total = 0 } = longestFreePlan(brandPlans) ?? {}
  const price = Math.min(...offers.map(({ salesPrice }) => salesPrice))
  if (total > first.total) return `R$ ${formatMoney(first.total)} em 1x sem juros`
  if (offers.length && total && price > total)
    return `R$ ${formatMoney(first.total)} em ${quantity}x sem juros`
  if (quantity > (longestFreePlan(cardPlans)?.quantity ?? 0))
    return `em até ${quantity}x de R$ ${formatMoney(value)} sem juros`
  return `ganhe até ${cardPoints(last, points.interator)} ${points.name ?? 'pontos'}`
}

const cardPoints = ({ total }: Plan, multiplier = 3) => Math.trunc(total * multiplier)
