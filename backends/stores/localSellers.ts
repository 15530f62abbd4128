import { departments } from '../catalogue/departments'
import { products } from '../catalogue/products'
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

const shopsIn = (state = '', city = '') =>
  [...sellers.map((seller) => ({ ...seller, seller })), ...branches()].filter(
    (shop) => shop.state === state && (!city || shop.city === city),
  )

const sells = ({ seller }: Shop, departmentId: string) =>
  products.some((product) => product.seller.id === seller.id && product.department.id === departmentId)

/** The departments that a city's shops sell. */
export function localCategories(state: string, city: string) {
  const shops = shopsIn(state, city)
  return departments
    .filter(({ id }) => shops.some((shop) => sells(shop, id)))
    .map(({ id, title: name }) => ({ id, name }))
}

type Wanted = { state?: string; city?: string; category?: string }

/** The shops in a state or city, each with the link to its seller's page in the app. */
export const localSellers = ({ state, city, category }: Wanted, app: string, origin: string) =>
  shopsIn(state, city)
    .filter((shop) => !category || sells(shop, category))
    .map(({ id, name, seller }) => ({
      id,
      name,
      image: `${origin}/pictures/logos/${app}/marketplace/logo/grande/${seller.id}.jpg`,
      link: `${app}://navigation/lojista/${siteName(seller.name)}`,
    }))
