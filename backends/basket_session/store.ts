import { storeChain } from '../catalogue/sellers'
import { chainStores } from '../stores/places'
import { basketLines } from './basketLines'
import type { Visit } from './session'

const linkOf = ({ brand }: Visit) => `${brand}://navigation/hotsite/lojas`

/** The store that hands over a whole basket; none for a basket that is sent. */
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
      storeDeepLink: linkOf(visit),
    },
  }
}
