import { appliedCoupon, benefitsOf, suggestedCoupons } from './coupons'
import { basketLines } from './basketLines'
import { deliveryComponent, totalsIn } from './delivery'
import { metricsComponent } from './metrics'
import { productListComponent } from './productList'
import { basketsOf, selectionComponents } from './selection'
import type { Meta, Visit } from './session'
import { storeInfoComponent } from './store'
import { summaryComponent } from './summary'

type Describe = (visit: Visit) => object[]

const screens = {
  BASKET: (visit) => [
    deliveryComponent(visit),
    storeInfoComponent(visit),
    { rel: 'show-all-baskets-button', behaviour: basketsOf(visit).length > 1 ? 'VISIBLE' : 'HIDDEN' },
    productListComponent(visit),
    summaryComponent(visit),
    metricsComponent(visit),
  ],
  EMPTY_BASKET: (visit) => [metricsComponent(visit)],
  BASKET_SELECTION: selectionComponents,
  DELIVERY: (visit) => [deliveryComponent(visit)],
  TICKET: (visit) => [{ rel: 'ticket-input', behaviour: 'VISIBLE' }, ...couponComponents(visit)],
  COUPON_PROMOTION: (visit) => [
    ...couponComponents(visit, totalOfPromotion(visit)),
    { rel: 'coupon-promotion', behaviour: 'VISIBLE', payload: suggestedCoupons(visit) },
  ],
} satisfies Record<string, Describe>
export type ScreenName = keyof typeof screens

/** The coupon promotion's page expects the order's total in the field for the products' price. */
const totalOfPromotion = (visit: Visit) => ({ products: { total: totalsIn(visit).total / 100 } })

function couponComponents(visit: Visit, more?: object) {
  const coupon = appliedCoupon(visit)
  const { payload } = summaryComponent(visit)
  return [
    ...(coupon
      ? [
          {
            rel: 'applied-coupon',
            behaviour: 'VISIBLE',
            payload: {
              couponId: coupon.couponId,
              discount: coupon.cents / 100,
              couponBenefits: benefitsOf(visit),
            },
          },
        ]
      : []),
    {
      rel: 'summary',
      behaviour: 'VISIBLE',
      payload: { ...payload, total: totalsIn(visit).total / 100, ...more },
    },
  ]
}

/** An empty basket has its own screen, or shows the choice among the customer's other baskets. */
export function basketScreen(visit: Visit): ScreenName {
  if (basketLines(visit.world, visit.session.cartId).length) return 'BASKET'
  return basketsOf(visit).length ? 'BASKET_SELECTION' : 'EMPTY_BASKET'
}

export function metaOf({ session }: Visit, screen: string): Meta {
  const { token: customerToken, customerId, cartId } = session
  return { customerToken, customerId, cartId, screen, step: ++session.step }
}

/** A screen as the app draws it. Some actions add components of their own. */
export const answer = (visit: Visit, screen: ScreenName, added: object[] = []) => ({
  screen,
  meta: metaOf(visit, screen),
  components: [...screens[screen](visit), ...added],
})
