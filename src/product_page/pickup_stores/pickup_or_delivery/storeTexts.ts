import { writeDate } from '../../../core/formats'
import type { Store } from '../../store/entities/storeRecord'
import { getPnlFreight } from '../deliveryDays'

const day = 24 * 60 * 60 * 1000
const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday']

/** When a product can be picked up in a store, and the hours on that day. */
export function pickupText(store: Store, now: Date) {
  const pickup = getPnlFreight(store)
  if (!pickup) return undefined
  const { title, date, days } = pickup
  return { text: title + date, isToday: days === 0, hours: hoursText(store, days, now) }
}

function hoursText(store: Store, days: number, now: Date) {
  const weekday = weekdays[dayAfter(now, days).getDay()] ?? ''
  const { start, end } = store.deliveryDay?.[weekday] ?? store.schedules?.[weekday] ?? {}
  if (!start || !end) return ''
  if (store.open && days === 0) return ` · até ${end}h`
  return store.canPickUpInStoreScheduled ? '' : ` · das ${start}h às ${end}h`
}

/** When a store's delivery arrives. */
export function deliveryText({ deliveryDaysSFS: days }: Store, now: Date) {
  if (days === null || days === undefined) return undefined
  const text =
    ['receba hoje', 'receba amanhã'][days] ?? `receba no dia ${writeDate(dayAfter(now, days), 'DD/MM')}`
  return { text, isToday: days === 0 }
}

/** Counted from noon, so that daylight saving time doesn't shift the day. */
const dayAfter = (now: Date, days: number) => new Date(new Date(now).setHours(12) + days * day)
