import { answer, byName, list, number, record, text } from '../requests/shapes'
import type { Store } from '../store/entities/storeRecord'

const hours = byName(record({ start: text, end: text }))

/** The stores that hold a SKU. */
export const readStores = answer<{ readonly stores?: readonly Store[] }>(
  record({
    stores: list(
      record({
        id: text,
        name: text,
        sellerStoreId: text,
        address: record({
          address: text,
          number: text,
          neighborhood: text,
          city: text,
          state: text,
          zipCode: text,
        }),
        furtherInformation: text,
        distance: number,
        deliveryDay: hours,
        schedules: hours,
        deliveryDaysPNLH: number,
        deliveryDaysPNLA: number,
        deliveryDaysSFS: number,
      }),
    ),
  }),
)
