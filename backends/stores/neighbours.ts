import { sellers, storeChain } from '../catalogue/sellers'
import type { World } from '../world'
import { neighbourhoods } from './neighbourhoods'
import { chainStores, nearest, type StorePlace } from './places'

/** A store that sells its stock on the same day: one of the chain's, or a partner's. */
export type Neighbour = StorePlace & {
  sellerId: string
  kind: string
  opens: number
  closes: number
  /** The ways of delivery and pick-up that it offers. */
  contracts: string[]
}

/** The types of stores, with their picture and the sellers that run them. */
const kinds = [
  { id: 'MERCADO', name: 'Mercado', colour: '2f7d32', shape: 'chocolate', sellers: [] },
  { id: 'DEPARTAMENTOS', name: 'Departamentos', colour: 'c8102e', shape: 'stove', sellers: [] },
  {
    id: 'TECNOLOGIA',
    name: 'Tecnologia',
    colour: '1d4e89',
    shape: 'phone',
    sellers: ['Mundo Eletro', 'Tech Point'],
  },
  { id: 'LIVROS', name: 'Livrarias', colour: 'a35a00', shape: 'book', sellers: ['Livraria Maré'] },
  { id: 'CASA', name: 'Casa', colour: '7a3e9d', shape: 'lamp', sellers: ['Casa Ipê'] },
  {
    id: 'BELEZA',
    name: 'Beleza',
    colour: 'ad1457',
    shape: 'perfume',
    sellers: ['Empório Sul', 'Bazar do Nordeste'],
  },
]

export const storeCategories = (origin: string) =>
  kinds.map(({ id, name, colour, shape }) => ({
    id,
    name,
    image: `${origin}/pictures/banner/160x160/${colour}/${shape}/${name}/%20.svg`,
  }))

const shops = kinds.flatMap(({ id, sellers: names }) => names.map((name) => ({ kind: id, name })))
const hours = [
  [9, 20],
  [10, 22],
  [8, 18],
  [13, 22],
] as const
const ship = 'shipstore'
const pickUp = 'pickstore'

const partners = neighbourhoods.map(
  ([neighborhood, street, number, latitude, longitude], index): Neighbour => {
    const { kind, name } = shops[index % shops.length]!
    const [opens, closes] = hours[index % hours.length]!
    const sellerId = sellers.find((seller) => seller.name === name)?.id ?? ''
    const place = { street, number: String(number), neighborhood, zipCode: '', latitude, longitude }
    const contracts = index % 9 === 8 ? [ship] : index % 9 === 4 ? [pickUp] : [ship, pickUp]
    return {
      id: String(601 + index),
      name: `${name} ${neighborhood}`,
      ...place,
      sellerId,
      kind,
      opens,
      closes,
      contracts,
    }
  },
)

/** All stores of the city that sell their own stock. */
const neighbours: Neighbour[] = [
  ...chainStores.map((place) => ({
    ...place,
    sellerId: storeChain.id,
    kind: 'DEPARTAMENTOS',
    opens: 10,
    closes: 21,
    contracts: [ship, pickUp],
  })),
  ...partners,
]
export const findNeighbour = (id?: string) => neighbours.find((store) => store.id === id)

/** A store in the catalogue's format, with its next closing or opening time. */
export function shownNeighbour(store: Neighbour, { world, origin }: { world: World; origin: string }) {
  const { id, sellerId, name, street, number, neighborhood, opens, closes, latitude, longitude } = store
  const address = `${street}, ${number}, ${neighborhood}, São Paulo/SP`
  const { hour } = world
  return {
    id,
    sellerId,
    sellerStoreId: id,
    name,
    address,
    displayAddress: address,
    image: `${origin}/pictures/logos/ovra/marketplace/logo/grande/${sellerId}.jpg`,
    ...(hour >= opens && hour < closes ? { nextClosing: `${closes}h` } : { nextOpening: `${opens}h` }),
    latitude,
    longitude,
  }
}

type Found = { place: Neighbour; distance?: number }
type Question = { lat?: string; long?: string; category?: string; contract?: string }

/** The stores that a customer can buy from today, nearest first. Without a position, all of them. */
export function neighboursOf({ lat, long, category, contract }: Question): Found[] {
  const wanted = neighbours.filter(
    ({ kind, contracts }) => (!category || kind === category) && (!contract || contracts.includes(contract)),
  )
  if (!lat || !long) return wanted.map((place) => ({ place }))
  return nearest(wanted, { latitude: Number(lat), longitude: Number(long) })
}
