import type { Product } from './products'

/** A way to pay in instalments; all amounts are cents, all rates per cent. */
export type Plan = { quantity: number; instalment: number; total: number; monthly: number; yearly: number }
export type Payment = {
  /** The discount for paying at once, in per cent. */
  off: number
  cents: number
  plans: Plan[]
  /** The cashback for the customer's wallet. */
  back: number
}

/** The product's best payment method, with its discount or cashback. */
export function advantageOf({ id, centsBefore }: Pick<Product, 'id' | 'centsBefore'>) {
  const number = Number(id)
  if (!centsBefore && number % 2 === 1) return { by: 'card', off: 5, back: 0 } as const
  if (number % 3) return { by: 'slip', off: number % 3 === 1 ? 10 : 0, back: 0 } as const
  return { by: 'wallet', off: 0, back: 2 } as const
}

/** One of the instalments of an amount without interest; the first one makes up for the rounding. */
export const instalmentOf = (cents: number, quantity: number) => Math.ceil(cents / quantity)

/** A share of an amount of cents, in reais. */
export const backOf = (cents: number, percent: number) => Math.round((cents * percent) / 100) / 100

/** The number of interest-free instalments for an amount. */
export const freeInstalments = (cents: number) => Math.max(1, Math.min(12, Math.floor(cents / 2000)))
/** The brand's own card may offer more of them. */
export const brandCardInstalments = (cents: number, free: number) =>
  Math.max(free, Math.min(24, Math.floor(cents / 4000)))

/** Per cent a month, for plans with more than the interest-free instalments. */
export const interest = { card: 1.99, brandCard: 0.99 }
const smallestInstalment = 1000

/** What an amount costs with each payment method. */
export function paymentsOf(cents: number, product: Product) {
  const { by, off, back } = advantageOf(product)
  const { id, installments: free } = product
  const most = Math.max(free, Math.min(12, Math.floor(cents / smallestInstalment)))
  const byCard = less(cents, by === 'card' ? off : 0)
  const bySlip = { off: by === 'slip' ? off : 0, back: 0 }

  /** The brand's own card gives its discount on every plan, and offers longer ones. */
  const byBrandCard = (percent: number): Payment => {
    const price = less(cents, percent)
    const longest = brandCardInstalments(cents, free)
    const plans = plansOf(price, longest, Math.max(most, longest), interest.brandCard)
    return { off: percent, cents: price, back: 3, plans }
  }
  const brandOff = Number(id) % 5 === 2 ? 10 : 0

  return {
    card: {
      off: by === 'card' ? off : 0,
      cents: byCard,
      back: 0,
      plans: [planOf(byCard, 1, 0), ...plansOf(cents, free, most, interest.card).slice(1)],
    },
    brandCard: byBrandCard(brandOff),
    approvedCard: byBrandCard(brandOff + 2),
    slip: { ...bySlip, cents: less(cents, bySlip.off), plans: [] },
    pix: { ...bySlip, cents: less(cents, bySlip.off), plans: [planOf(less(cents, bySlip.off), 1, 0)] },
    wallet: { off: 0, cents, back: by === 'wallet' ? back : 1, plans: plansOf(cents, free, free, 0) },
  } satisfies Record<string, Payment>
}

const less = (cents: number, percent: number) => Math.round(cents * (1 - percent / 100))

const plansOf = (cents: number, free: number, most: number, monthly: number) =>
  Array.from({ length: most }, (_, index) => planOf(cents, index + 1, index < free ? 0 : monthly))

export function planOf(cents: number, quantity: number, monthly: number): Plan {
  if (!monthly) {
    return { quantity, instalment: instalmentOf(cents, quantity), total: cents, monthly, yearly: 0 }
  }
  const rate = monthly / 100
  const instalment = Math.ceil((cents * rate) / (1 - (1 + rate) ** -quantity))
  const yearly = Math.round(((1 + rate) ** 12 - 1) * 10000) / 100
  return { quantity, instalment, total: instalment * quantity, monthly, yearly }
}
