import { isInStores } from '../catalogue/offers'
import { findProduct } from '../catalogue/products'
import type { World } from '../world'
import { chainStores, nearest, serviceCentres, type StorePlace } from './places'
import { isOnShelf } from './stock'

type Question = { sku?: string; latitude?: string; longitude?: string; type?: string }

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday']
const hours = { start: '10', end: '21' }
const schedules = Object.fromEntries(weekdays.map((weekday) => [weekday, hours]))
/** The clock in São Paulo is three hours behind the world's. */
const isOpen = (world: World) => {
  const hour = world.time(-3).getUTCHours()
  return hour >= 10 && hour < 21
}

/** Where near a position a SKU can be picked up, and how soon: today, or on a booked day. */
export function storesWith({ sku = '', latitude, longitude, type }: Question, world: World) {
  const product = findProduct(sku)
  const isLeft = product?.variations.some((one) => one.sku === sku && one.stock > 0)
  if (!product || !isLeft) return []
  const isForTyres = type === 'AUTOSTORE'
  if (isForTyres ? product.kind.id !== 'pneus' : !isInStores(product)) return []

  const near = nearest(isForTyres ? serviceCentres : chainStores, {
    latitude: Number(latitude),
    longitude: Number(longitude),
  })
  const holds = ({ id }: StorePlace) => isForTyres || isOnShelf(id, sku)
  return near
    .filter(({ place }) => holds(place))
    .map(({ place, distance }, index) => ({
      ...record(place),
      distance,
      open: isOpen(world),
      schedules,
      ...(isForTyres ? {} : handOver(index)),
    }))
}

/** How long stores take that haven't a product ready. */
export const daysOfNotice = 2

/** Every third store needs notice, and doesn't deliver. */
const handOver = (index: number) =>
  index % 3 === 2
    ? { canPickUpInStore: false, canPickUpInStoreScheduled: true, deliveryDaysPNLA: daysOfNotice }
    : {
        canPickUpInStore: true,
        canPickUpInStoreScheduled: false,
        deliveryDaysPNLH: 0,
        deliveryDaysSFS: index,
      }

const record = ({ id, name, street, number, neighborhood, zipCode, hint }: StorePlace) => ({
  id,
  name,
  sellerStoreId: id,
  address: { address: street, number, neighborhood, city: 'São Paulo', state: 'SP', zipCode },
  furtherInformation: hint,
})
