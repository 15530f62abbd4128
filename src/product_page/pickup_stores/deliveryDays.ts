import type { Store } from '../store/entities/storeRecord'

type DaysTag = 'deliveryDaysPNLH' | 'deliveryDaysPNLA'

/** The store's field with the days until pickup, depending on whether the pickup has to be scheduled. */
export function getDeliveryDaysTag(store?: Store | null): DaysTag | null {
  if (store?.canPickUpInStore) return 'deliveryDaysPNLH'
  return store?.canPickUpInStoreScheduled ? 'deliveryDaysPNLA' : null
}

function daysInWords(days?: number | null) {
  if (days === null || days === undefined) return ''
  return ['hoje', 'amanhã'][days] ?? `em ${days} dias`
}

type PickupDays = { store?: Store | null; deliveryDaysTag?: DaysTag | null }
export const getDeliveryDaysPNLFormatted = ({ store, deliveryDaysTag }: PickupDays) =>
  daysInWords(deliveryDaysTag && store?.[deliveryDaysTag])

/** When a store's delivery arrives. On the same day, `hours` is shown, such as "3 horas". */
export const getDeliveryDaysSFSFormatted = ({ store, hours }: { store?: Store | null; hours?: string }) =>
  store?.deliveryDaysSFS === 0 && hours ? `em ${hours}` : daysInWords(store?.deliveryDaysSFS)

/** The buy box's line about pickup in a store; null when the store has none. */
export function getPnlFreight(store?: Store | null) {
  const deliveryDaysTag = getDeliveryDaysTag(store)
  const days = deliveryDaysTag && store?.[deliveryDaysTag]
  if (days === null || days === undefined) return null
  return {
    title: 'retire ',
    days,
    date: getDeliveryDaysPNLFormatted({ store, deliveryDaysTag }),
    value: 'grátis',
  }
}
