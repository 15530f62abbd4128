import type { BasketState } from '../store/basketStore'
import { lineDelivery, optionDelivery } from './stateDelivery'
import type { FreightMessageCommand } from './messageCommand'
import { fetchSameDay, fetchWithinDays } from './pickUpRules'
import {
  afterLaunch,
  fromFirstDay,
  fromNearbyStore,
  inFull,
  sameDay,
  toBeScheduled,
  virtualProduct,
  withinDays,
  withinHoursWhereTold,
  type Rule,
} from './rules'
import { tellDelivery } from './tellDelivery'

const orders: Record<FreightMessageCommand['component'], Rule[]> = {
  LINE: [
    virtualProduct,
    fromNearbyStore,
    withinHoursWhereTold,
    sameDay,
    afterLaunch,
    toBeScheduled,
    withinDays,
  ],
  FREIGHT_MENU: [
    fetchSameDay,
    fetchWithinDays,
    inFull(fromNearbyStore),
    withinHoursWhereTold,
    sameDay,
    afterLaunch,
    fromFirstDay,
    withinDays,
  ],
  FREIGHT_COMPONENT: [fromNearbyStore, withinHoursWhereTold, sameDay, afterLaunch, fromFirstDay, withinDays],
}

/** When the classic basket arrives, as the asking place words it; an empty text where nobody knows. */
export const createFreightTimeMessage = (state: BasketState, command: FreightMessageCommand) =>
  tellDelivery(orders[command.component], () =>
    command.component === 'LINE'
      ? lineDelivery(state, command.payload.lineId)
      : optionDelivery(state, command),
  )
