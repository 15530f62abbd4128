/*
 * Turns a command of the server-driven basket into the text of its delivery time. The command's
 * component picks both an ordered list of rules and the source of the facts: a LINE reads the cart
 * line and the chosen option from the state, a FREIGHT_COMPONENT mostly its own payload. Either
 * source yields a Delivery, from which tellDelivery takes the text of the first rule that answers.
 */
import { getConfig } from '../config/getConfig'
import { isShipFromStoreContext } from '../store/shipFromStore'
import { getBffData } from '../store/bffData'
import { getBffChildComponentListPayload, getBffComponent } from '../bff/readers'
import { BFF_COMPONENTS, named } from '../bff/vocabulary'
import type { BasketState } from '../store/basketStore'
import type { Delivery, Presale } from './Delivery'
import type { LineCommand } from './messageCommand'
import {
  afterLaunch,
  fromFirstDay,
  fromNearbyStore,
  sameDay,
  toBeScheduled,
  virtualProduct,
  withinDays,
  withinHoursIfShown,
  type Rule,
} from './rules'
import { isScheduledOption, lineDelivery } from './stateDelivery'
import { tellDelivery } from './tellDelivery'

/** The back end's tags for a delivery. */
export const DELIVERY_BFF_TAGS = named(
  'VIRTUAL_MODE',
  'ZIPCODE_MODE',
  'ADDRESS_MODE',
  'DEFAULT_MODE',
  'PRESALE_ONLY',
  'SCHEDULED',
  'PRESALE',
)

/**
 * An empty freightOptionId means that there is no option; the other fields are then ignored.
 */
type DeliveryPayload = {
  freightOptionId: string
  businessDays?: number
  deliveryHours?: number
  scheduleDate?: string
  launchingDate?: string
  tags?: readonly string[]
}
type Command = LineCommand | { component: 'FREIGHT_COMPONENT'; payload: DeliveryPayload }

/**
 * The order is the priority. A presale with 0 business days is told by its launch because
 * afterLaunch stands before sameDay, and a virtual line by its own text before either.
 */
const orders: Record<Command['component'], Rule[]> = {
  LINE: [
    virtualProduct,
    afterLaunch,
    toBeScheduled,
    fromNearbyStore,
    withinHoursIfShown,
    sameDay,
    withinDays,
  ],
  FREIGHT_COMPONENT: [afterLaunch, fromFirstDay, fromNearbyStore, withinHoursIfShown, sameDay, withinDays],
}

/** The delivery time of the server-driven basket. Empty if it is unknown. */
export const createFreightTimeMessage = (state: BasketState, command: Command) =>
  tellDelivery(orders[command.component], () =>
    command.component === 'LINE'
      ? serverLine(state, command.payload.lineId)
      : serverDelivery(state, command.payload),
  )

/**
 * Both the VIRTUAL tag of a line and the product count in presaleShare come from this list.
 */
const productsOf = (state: BasketState) =>
  getBffChildComponentListPayload<{ id?: string; tags?: string[] }>(BFF_COMPONENTS.PRODUCT)(
    getBffComponent(BFF_COMPONENTS.PRODUCT_LIST)(getBffData(state)),
  )

function serverLine(state: BasketState, lineId: string): Delivery {
  const isVirtual = productsOf(state)
    .find(({ id }) => id === lineId)
    ?.tags?.includes('VIRTUAL')
  // isVirtual comes after the spread, so the server's tag replaces the state's productType even
  // when it is undefined. For a line that the state lacks the spread adds nothing, but a Delivery
  // still results, and the tag alone can give a text.
  return { config: state.config, ...lineDelivery(state, lineId), isVirtual }
}

function serverDelivery(state: BasketState, payload: DeliveryPayload): Delivery | undefined {
  const {
    freightOptionId: optionId,
    businessDays,
    deliveryHours,
    scheduleDate,
    launchingDate,
    tags = [],
  } = payload
  // Without a delivery tellDelivery runs no rule, and the text is empty.
  if (!optionId) return undefined
  return {
    config: state.config,
    optionId,
    businessDays,
    hours: deliveryHours,
    isScheduled: isScheduledOption(optionId),
    scheduleDate,
    isFromNearbyStore: isShipFromStoreContext(state),
    presale: { share: presaleShare(state, tags), businessDays, launchingAt: launchingDate },
  }
}

/**
 * With PRESALE_ONLY, one product gives 'one' and two give 'all'. If PRESALE is there too, two
 * products give 'some', because that tag is tested before the last line.
 */
function presaleShare(state: BasketState, tags: readonly string[]): Presale['share'] {
  if (!getConfig().enablePresale) return undefined
  const isAll = tags.includes(DELIVERY_BFF_TAGS.PRESALE_ONLY)
  if (isAll && productsOf(state).length === 1) return 'one'
  if (tags.includes(DELIVERY_BFF_TAGS.PRESALE)) return 'some'
  return isAll ? 'all' : undefined
}
