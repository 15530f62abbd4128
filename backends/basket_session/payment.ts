import { totalsIn } from './delivery'
import { placedOrder } from './placedOrder'
import { plansOf, reais } from './plans'
import { metaOf } from './screens'
import { personIn, type Visit } from './session'

type Payload = Record<string, string | number | undefined>
type Step = { current: string; next: string[]; data: { rel: string; payload: unknown }[] }

/** The steps of a payment inside the app. Each answer names the current step and those that may follow. */
export const paymentSteps = new Map<string, (visit: Visit, payload: Payload) => Step>([
  [
    'GO_TO_PAYMENT',
    (visit) => ({ current: 'PAYMENT', next: ['PLACE_ORDER', 'GO_TO_BASKET'], data: paymentOf(visit) }),
  ],
  [
    'GO_TO_WALLET',
    ({ session }) => ({
      current: 'WALLET',
      next: ['GO_TO_BASKET'],
      data: session.hasWallet ? [{ rel: 'walletDeepLink', payload: walletLink(session.cartId) }] : [],
    }),
  ],
  ['PLACE_ORDER', placeOrder],
])

export const walletLink = (cartId: string) => `https://carteira.example/pagar/${encodeURIComponent(cartId)}`

/** The card that the customer used before, and the order's price with it. */
function paymentOf(visit: Visit) {
  const { freight, prime, coupon, total } = totalsIn(visit)
  const plans = plansOf(visit)
  const lastNumbers = personIn(visit.session)?.brandCard
  const card = {
    savedCardId: `cartao-${lastNumbers}`,
    lastNumbers,
    validity: '2031-12',
    securityCodeLength: 3,
  }
  return [
    ...(lastNumbers ? [{ rel: 'credit-card', payload: card }] : []),
    {
      rel: 'installments',
      payload: plans.map((plan) => ({
        quantity: plan.quantity,
        value: reais(plan.instalment),
        total: reais(plan.total),
        interestRate: plan.monthly,
        annualCET: plan.yearly || undefined,
      })),
    },
    {
      rel: 'summary',
      payload: plans.map((plan) => ({
        installmentQuantity: plan.quantity,
        details: {
          discounts: reais(coupon + Math.max(0, total - plan.total)),
          freightPrice: reais(freight ?? 0),
          prime: reais(prime),
          total: reais(plan.total),
        },
      })),
    },
  ]
}

/** The card is refused with the code 000, or if the amount isn't the order's. */
function placeOrder(visit: Visit, { securityCode, installmentQuantity, amount }: Payload): Step {
  const plan = plansOf(visit).find(({ quantity }) => quantity === installmentQuantity)
  if (securityCode === '000' || !plan || reais(plan.total) !== amount)
    return {
      current: 'PAYMENT',
      next: ['PLACE_ORDER', 'GO_TO_BASKET'],
      data: [...paymentOf(visit), { rel: 'checkoutError', payload: 'PRE_AUTH_ERROR' }],
    }
  return { current: 'ORDER_PLACED', next: [], data: placedOrder(visit, plan) }
}

/** The answer to such a step, which names no screen. */
export const paymentAnswer = (visit: Visit, step: Step) => ({ meta: metaOf(visit, 'BASKET'), ...step })
