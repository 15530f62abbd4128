/*
 * Converts a cart's totals from cents to whole amounts, then quotes the same order for each
 * requested payment option. shownTotals runs once and its payments function is called again for
 * each preview, so the quotes share one total.
 */
import type { World } from '../world'
import type { Cart, Destination } from './cart'
import { shownTotals } from './totals'

type Preview = { paymentOptionId?: string; installment?: boolean }

const ways = { BOLETO: 'slip', WALLET: 'wallet', CARTAO_MASTERCARD: 'card' } as const
const wayOf = new Map<string, 'slip' | 'wallet' | 'card'>(Object.entries(ways))

/** The order's totals, and its price for each requested payment method. */
export function summaryRecord(cart: Cart, destination: Destination, previews: Preview[], world: World) {
  const totals = shownTotals(cart, destination, world)
  const { products, quantity, freight, prime, coupon, total, payments } = totals
  return {
    products: { quantity, total: products / 100 },
    freight: freight === undefined ? undefined : { amount: freight / 100 },
    prime: { price: prime / 100 },
    discounts: coupon ? [{ id: 'COUPON', amount: coupon / 100 }] : [],
    total: total / 100,
    previews: previews.map(({ paymentOptionId = '', installment = false }) => {
      // An id that ways doesn't list is quoted as brandCard. Instalments give up the discount:
      // with a total of 10000 and cents of 9000, the amount is 100 with installment and 90
      // without.
      const { cents, percent, back, installments } = payments(wayOf.get(paymentOptionId) ?? 'brandCard')
      return {
        paymentOptionId,
        installment,
        amount: (installment ? total : cents) / 100,
        discount: { sourceValue: installment ? 0 : percent },
        cashback: paymentOptionId === 'WALLET' ? back / 100 : 0,
        bestInstallment: installment ? installments : undefined,
      }
    }),
  }
}
