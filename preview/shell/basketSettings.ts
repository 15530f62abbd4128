import type { BackEndName } from '../../backends/backEnds'
import { visitorsList } from '../../backends/people'
import type { BrandKey } from '../../src/core/brand'

/** The basket's own names for its back ends' addresses, each as a back end and the path there. */
const places: Record<string, [BackEndName, path: string]> = {
  quelvo: ['basket', '/quelvo'],
  cart: ['cart', '/cart'],
  savedProduct: ['basket', '/saved'],
  tessik: ['publications', ''],
  customer: ['customers', '/customer'],
  storeApiUrl: ['basket', '/store'],
  summaryUrl: ['basket', '/summary'],
  prime: ['subscription', '/customer-prime'],
}

/** Where the basket finds its back ends; it runs as customers have it. */
export function basketSettings(backEnds: string, brand: BrandKey) {
  const addresses = Object.entries(places).map(([name, [host, path]]) => [name, `${backEnds}/${host}${path}`])
  return {
    env: 'production',
    temporaryWishlistId: visitorsList,
    ...(brand === 'ovra' && {
      ovraPlusSubscriptionPage: `${backEnds}/subscription/simple-basket/prime`,
      // A basket of a store leads back to its shelves.
      enableStoreDeepLink: true,
    }),
    api: {
      ...(Object.fromEntries(addresses) as Record<string, string>),
      paymentBFF: `${backEnds}/basket-session/${brand}/api/v1/bff-checkout`,
      ...(brand === 'ovra' && { cep: `${backEnds}/postal-codes/cep` }),
      vorla: { freightVisualization: `${backEnds}/events/event/freight/visualization` },
    },
  }
}

/** The baskets to try: the one that customers of the brand have, or one of the two. */
export const baskets = ['as the brand has it', 'classic', 'server-driven'] as const
export type BasketChoice = (typeof baskets)[number]

/** The settings that choose a basket; the classic one can't open a coupon session. */
export const settingsOfBasket: Record<BasketChoice, object> = {
  'as the brand has it': {},
  classic: { enableBFF: false, enableCoupon: false },
  'server-driven': { enableBFF: true },
}
