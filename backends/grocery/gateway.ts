/*
 * Serves the markets near a place and the subscription plan. The list of markets follows the state
 * that `stateAsked` finds, and `storeRecord` turns each market into the partner's format. Clients
 * may send back the version of the list they hold and get an empty 304 while it still applies.
 */
import { backEnd, type BackEndContext } from '../world'
import { stateAsked } from './customer'
import { marketsIn, nextDelivery, type GroceryMarket } from './markets'
import { plan } from './plan'

/** The partner's gateway: the markets near a place, and the subscription. */
export const groceryGateway = backEnd()
  .get('/prime/v1', (context) => context.json([plan]))
  /** No customer has a subscription. */
  .get('/prime/v1/user', (context) => context.json([]))
  .get('/bff/stores/v1', (context) => {
    const state = stateAsked(context)
    // The hour is part of the version because the records promise delivery times. Without it, a
    // client could keep a list whose slots have passed.
    const version = `mercados-${state?.code ?? 'nenhum'}-${context.var.world.hour}h`
    const headers = { 'x-tuk-integrity': version }
    if (context.req.header('x-tuk-integrity') === version) return context.body(null, 304, headers)
    return context.json(
      marketsIn(state).map((market) => storeRecord(market, context.var)),
      200,
      headers,
    )
  })

/**
 * The ids here are 1 and 2, but `deliveryDates` below uses 0 for delivery and 1 for pick-up.
 */
const ways = [
  { id: 1, name: 'Delivery' },
  { id: 2, name: 'Retirar na loja' },
]

/**
 * `pickUp` has three cases: unset for delivery alone, 'only' for pick-up alone, and any other true
 * value for both.
 */
function storeRecord(market: GroceryMarket, { world, origin }: BackEndContext['var']) {
  const { id, slug, name, typeId, pickUp, minimum, distance, hasNoLogo, isKelm = false } = market
  const logo = hasNoLogo ? undefined : `${origin}/pictures/market/${id}.svg`
  const delivers = nextDelivery(market, world)
  // A market with pick-up alone has no delivery text; its next time moves to the pick-up entry
  // instead.
  const deliveryString = pickUp === 'only' ? undefined : delivers
  return {
    id,
    slug,
    typeId,
    isKelm,
    storeBrandName: name,
    storeBrandSlug: slug,
    deliveryTypes: ways.filter(({ id: way }) => (way === 1 ? pickUp !== 'only' : pickUp)),
    minOrderValue: minimum ?? 0,
    distance,
    redirectDeepLink: isKelm ? 'ovra://kelm-store' : undefined,
    imageLogoThumbnail: logo,
    image_logo_thumbnail: logo,
    deliveryDates: {
      0: deliveryString && { deliveryString },
      1: pickUp && { deliveryString: pickUp === 'only' ? delivers : 'retire em 2 horas' },
    },
  }
}
