import { sellers, type Seller } from '../catalogue/sellers'
import { siteName } from '../pages'
import { neighboursOf } from './neighbours'

type Shop = Pick<Seller, 'id' | 'name' | 'city' | 'state'> & { seller: Seller }

/** In São Paulo sellers have shops in several neighbourhoods. */
const branches = () =>
  neighboursOf({}).flatMap(({ place: { id, name, sellerId } }): Shop[] => {
    const seller = sellers.find((one) => one.id === sellerId)
    return seller ? [{ id, name, city: 'São Paulo', state: 'SP', seller }] : []
  })

/** The shops in a state or city, each with the link to its seller's page in the app. */
export const localSellers = (state = '', city = '', app: string, origin: string) =>
  [...sellers.map((seller) => ({ ...seller, seller })), ...branches()]
    .filter((shop) => shop.state === state && (!city || shop.city === city))
    .map(({ id, name, seller }) => ({
      id,
      name,
      image: `${origin}/pictures/logos/${app}/marketplace/logo/grande/${seller.id}.jpg`,
      link: `${app}://navigation/lojista/${siteName(seller.name)}`,
    }))
