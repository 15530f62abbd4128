import { isInStores } from '../catalogue/offers'
import { products } from '../catalogue/products'
import { storeChain } from '../catalogue/sellers'
import { chainStores } from '../stores/places'
import { basketLines } from './basketLines'
import type { Visit } from './session'

/**
 * The link back to the products: the basket's own store, if the app has store pages, or a list of the chain's products.
 */
export function storeLink(visit: Visit) {
  const { brand } = visit
  const store = storeOf(visit)
  if (store && brand === 'ovra') return `ovra://kelm-store?storeId=${store.id}&sellerId=${storeChain.id}`
  const ids = products.filter(isInStores).slice(0, 24)
  const query = new URLSearchParams({ title: 'Na loja', productIds: ids.map(({ id }) => id).join() })
  return `${brand}://product-list?${query}`
}

/** The store that hands over a whole basket; undefined for a basket that is delivered. */
export function storeOf({ world, session }: Visit) {
  const [first, ...others] = basketLines(world, session.cartId).map(({ sellerStoreId }) => sellerStoreId)
  return others.every((store) => store === first) ? chainStores.find(({ id }) => id === first) : undefined
}

export function storeInfoComponent(visit: Visit) {
  const store = storeOf(visit)
  if (!store) return { rel: 'store-info', behaviour: 'HIDDEN' }
  const { name, street: address, number, neighborhood } = store
  return {
    rel: 'store-info',
    behaviour: 'VISIBLE',
    payload: {
      name,
      image: `${visit.origin}/pictures/logos/${visit.brand}/marketplace/logo/grande/${storeChain.id}.jpg`,
      address: { address, number, neighborhood },
      storeDeepLink: storeLink(visit),
    },
  }
}
