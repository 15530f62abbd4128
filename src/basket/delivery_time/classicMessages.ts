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
  withinHoursIfShown,
  type Rule,
} from './rules'
import { tellDelivery } from './tellDelivery'

const orders: Record<FreightMessageCommand['component'], Rule[]> = {
  LINE: [
    virtualProduct,
    fromNearbyStore,
    withinHoursIfShown,
    sameDay,
    afterLaunch,
    toBeScheduled,
    withinDays,
  ],
  FREIGHT_MENU: [
    fetchSameDay,
    fetchWithinDays,
    inFull(fromNearbyStore),
    withinHoursIfShown,
    sameDay,
    afterLaunch,
    fromFirstDay,
    withinDays,
  ],
  FREIGHT_COMPONENT: [fromNearbyStore, withinHoursIfShown, sameDay, afterLaunch, fromFirstDay, withinDays],
}

/** The classic basket's delivery time, worded for the place where it shows. Empty if the time is unknown. */
export const createFreightTimeMessage = (state: BasketState, command: FreightMessageCommand) =>
  tellDelivery(orders[command.component], () =>
    command.component === 'LINE'
      ? lineDelivery(state, command.payload.lineId)
      : optionDelivery(state, command),
  )
