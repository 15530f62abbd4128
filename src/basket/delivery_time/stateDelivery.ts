/*
 * Collects the facts about a delivery from the basket's state, for one cart line or for the whole
 * cart with one option. Both functions return a Delivery without any wording, which the rules turn
 * into text later. They return undefined if there is nothing to tell: the line isn't in the cart,
 * or the command has no option id.
 */
import { getConfig } from '../config/getConfig'
import { isShipFromStoreContext } from '../store/shipFromStore'
import type { BasketState } from '../store/basketStore'
import { cartLinesOf } from '../store/basketStatus'
import { getFreightOptions } from '../store/freightSelectors'
import type { CartLine, FreightOption } from '../store/records'
import type { Delivery, Presale } from './Delivery'
import type { OptionCommand } from './messageCommand'

/**
 * Accepts null and undefined as not scheduled, so the id of an option that wasn't found can be
 * passed as it is.
 */
export const isScheduledOption = (id?: string | null) => id === 'SCHEDULED' || id === 'SCHEDULEDPRIME'

export const getFreightOptionById = (id: string | null, state: BasketState) =>
  getFreightOptions(state).find((option) => option.id === id)

/** The option that the command contains, else the one with its id in the selected quote. */
export const commandedOption = (state: BasketState, { payload }: OptionCommand): Partial<FreightOption> =>
  payload.eta ? payload : (getFreightOptionById(payload.freightOptionId, state) ?? payload)

/** The delivery of one line with the selected option. */
export function lineDelivery(state: BasketState, lineId: string): Delivery | undefined {
  const line = cartLinesOf(state).find(({ id }) => id === lineId)
  if (!line) return undefined
  const chosen = getFreightOptionById(state.freight.selectedOption, state)
  // The time comes from the option's entry for this product, so lines of one cart can differ.
  // Without a chosen option or a matching entry it stays undefined.
  const eta = chosen?.products?.find((product) => isSameProduct(line, product))?.eta
  const { productType, preSale, launchingAt } = line.product ?? {}
  // A presale takes its days from the whole option instead: with 7 days for the option and 0 for
  // the product, businessDays is 0 and presale.businessDays is 7.
  return {
    config: state.config,
    businessDays: eta?.businessDays,
    hours: eta?.hours,
    isVirtual: productType === 'VIRTUAL',
    isScheduled: isScheduledOption(chosen?.id),
    isFromNearbyStore: isShipFromStoreContext(state),
    presale: preSale ? { share: 'one', businessDays: chosen?.eta?.businessDays, launchingAt } : undefined,
  }
}

/**
 * A missing id equals an empty one on either side. The store must agree as well, so the same sku
 * from another store is no match.
 */
const isSameProduct = (line: CartLine, { sku = '', storeId = '' }: { sku?: string; storeId?: string }) =>
  sku === (line.productSku ?? '') && storeId === (line.storeId ?? '')

/** The delivery of the whole cart with one option. */
export function optionDelivery(state: BasketState, command: OptionCommand): Delivery | undefined {
  const optionId = command.payload.freightOptionId
  if (!optionId) return undefined
  // If the id isn't in the quote this is the payload itself, which then has no eta, so days and
  // hours are undefined.
  const { eta, scheduleSlots, storeTypes } = commandedOption(state, command)
  return {
    config: state.config,
    optionId,
    businessDays: eta?.businessDays,
    hours: eta?.hours,
    isLong: command.component === 'FREIGHT_MENU' && state.config.enableNewFreightMessage,
    isScheduled: isScheduledOption(optionId),
    scheduleDate: scheduleSlots?.availableDays?.[0],
    isFromNearbyStore: isShipFromStoreContext(state),
    storeTypes,
    presale: { ...presaleOf(cartLinesOf(state)), businessDays: eta?.businessDays },
  }
}

/** How much of the cart is on presale. An empty cart counts as all. */
function presaleOf(lines: readonly CartLine[]): Presale {
  // With presales disabled no line counts as waiting, so a cart with lines gets no share.
  const waiting = getConfig().enablePresale ? lines.filter(({ product }) => product?.preSale) : []
  // With 1 of 3 lines waiting the share is 'some', with 0 of 3 undefined. Past this point every
  // line waits; an empty cart gets there too, as 0 < 0 is false.
  if (waiting.length < lines.length) return { share: waiting.length ? 'some' : undefined }
  return lines.length === 1 ? { share: 'one', launchingAt: lines[0]?.product?.launchingAt } : { share: 'all' }
}
