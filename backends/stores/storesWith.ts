import { isInStores } from '../catalogue/offers'
import { findProduct } from '../catalogue/products'
import type { World } from '../world'
import { chainStores, nearest, serviceCentres, type StorePlace } from './places'
import { isOnShelf } from './stock'

type Question = { sku?: string; latitude?: string; longitude?: string; type?: string }

const weekdays = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday']
const hours = { start: '10', end: '21' }
const schedules = Object.fromEntries(weekdays.map((weekday) => [weekday, hours]))
const isOpen = ({ hour }: World) => hour >= 10 && hour < 21

/** The stores near a position where a SKU can be picked up: today, or on a scheduled day. */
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

/** After how many days a scheduled pick-up is ready. */
export const daysOfNotice = 2

/** Every third store offers scheduled pick-up only, and no delivery. */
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
