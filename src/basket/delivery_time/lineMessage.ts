import { getConfig } from '../config/getConfig'
import {
  afterLaunch,
  sameDay,
  toBeScheduled,
  virtualProduct,
  withinDays,
  withinHoursIfShown,
  type Rule,
} from './rules'
import { tellDelivery } from './tellDelivery'

/** What the back end says about one line's delivery. */
export type LineDelivery = {
  deliveryText?: string | null
  tags?: readonly string[]
  launchingAt?: string | null
  businessDaysToDelivery?: number | null
  hoursToDelivery?: number | null
}

const sameDayWithHours: Rule = (delivery) => (delivery.hours == null ? undefined : sameDay(delivery))

const order = [virtualProduct, afterLaunch, toBeScheduled, withinHoursIfShown, sameDayWithHours, withinDays]

/** The delivery time of a line in the server-driven basket. Empty if it is unknown. */
export const createLineFreightTimeMessage = ({
  tags = [],
  delivery,
}: {
  tags?: readonly string[]
  delivery?: LineDelivery | null
}) =>
  tellDelivery(order, () => {
    const { businessDaysToDelivery: businessDays, hoursToDelivery: hours, launchingAt } = delivery ?? {}
    return {
      config: getConfig(),
      businessDays,
      hours,
      isVirtual: tags.includes('VIRTUAL'),
      isScheduled: tags.includes('SCHEDULED'),
      presale: delivery?.tags?.includes('PRESALE') ? { share: 'one', businessDays, launchingAt } : undefined,
    }
  })
