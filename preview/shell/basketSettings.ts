import type { BackEndName } from '../../backends/backEnds'
import { visitorsList } from '../../backends/people'
import type { BrandKey } from '../../src/core/brand'

/** The back end and the path for each address in the basket's settings. */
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

/** The basket's settings, with the switches of the production environment. */
export function basketSettings(backEnds: string, brand: BrandKey) {
  const addresses = Object.entries(places).map(([name, [host, path]]) => [name, `${backEnds}/${host}${path}`])
  return {
    env: 'production',
    temporaryWishlistId: visitorsList,
    ...(brand === 'ovra' && {
      ovraPlusSubscriptionPage: `${backEnds}/subscription/simple-basket/prime`,
      // Lets a store's basket link back to the store.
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

/** The choice in the preview: the basket that the brand's customers have, or one of the two kinds. */
export const baskets = ['as the brand has it', 'classic', 'server-driven'] as const
export type BasketChoice = (typeof baskets)[number]

/** The settings that choose a basket; the classic one can't open a coupon session. */
export const settingsOfBasket: Record<BasketChoice, object> = {
  'as the brand has it': {},
  classic: { enableBFF: false, enableCoupon: false },
  'server-driven': { enableBFF: true },
}
