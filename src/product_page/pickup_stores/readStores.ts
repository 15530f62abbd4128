import { fieldsOf, listOf, mapOf, readNumber, readText } from '../../core/answers'
import type { Store } from '../store/entities/storeRecord'

const hours = mapOf(mapOf(readText))

/** The stores that hold a SKU. */
export const readStores = fieldsOf<{ readonly stores?: readonly Store[] }>({
  stores: listOf<Store>({
    id: readText,
    name: readText,
    sellerStoreId: readText,
    address: mapOf(readText),
    furtherInformation: readText,
    distance: readNumber,
    deliveryDay: hours,
    schedules: hours,
    deliveryDaysPNLH: readNumber,
    deliveryDaysPNLA: readNumber,
    deliveryDaysSFS: readNumber,
  }),
})
