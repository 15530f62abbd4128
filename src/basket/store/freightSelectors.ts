import { isShipFromStoreEnabled } from '../config/flags'
import { isShipFromStoreEligible, isShipFromStoreSelected } from './shipFromStore'
import type { BasketState } from './basketStore'
import { isLogged } from './customer'
import type { FreightOption, FreightResult } from './records'

export const getFreightOptions = ({ freightDomain }: BasketState) =>
  freightDomain.selectedFreight.data?.options ?? []

/** The id of the option that the customer chose. */
export const getSelectedFreightOption = ({ freight }: BasketState) => freight.selectedOption

/** The selected option, or else the default one; an empty record without either. */
export function getSelectedOrDefaultFreightOption(state: BasketState): Partial<FreightOption> {
  const options = getFreightOptions(state)
  const chosen = getSelectedFreightOption(state)
  return options.find(({ id }) => id === chosen) ?? options.find((option) => option.default) ?? {}
}

export const freightPrice = (state: BasketState) => getSelectedOrDefaultFreightOption(state).price ?? 0
export const getFreightStatus = ({ freightDomain }: BasketState) => freightDomain.selectedFreight.status
export const isFreightLoading = (state: BasketState) => getFreightStatus(state) === 'REQUESTED'
/** The postal code that the delivery was calculated for; if that failed, the one that the customer chose. */
export const selectedCep = ({ freight, freightDomain }: BasketState) =>
  freightDomain.selectedFreight.data?.cep ||
  (freight.freightCalculatedFrom === 'ADDRESS' ? freight.selectedAddress?.zipCode : freight.cep)

/** What delivery is calculated from: an address, a postal code or nothing yet. */
export const getDisplayMode = ({ freight }: BasketState) => freight.freightCalculatedFrom

export const shouldDisplaySelectedFreightDetails = (state: BasketState) =>
  getDisplayMode(state) !== 'NONE' && Boolean(selectedCep(state))

export const getSelectedAddress = ({ freight }: BasketState) =>
  freight.freightCalculatedFrom === 'ADDRESS' ? freight.selectedAddress : null

/** The postal code that the customer typed, else the one of the delivery, unless that goes to an address. */
export function getRequestedCep(state: BasketState) {
  const { cep } = state.freight
  if (cep || getSelectedAddress(state)) return cep
  const failed = state.freightDomain.selectedFreight.error as FreightResult | null
  return selectedCep(state) || failed?.cep || ''
}

/** The promotion that the selected option could get, with its description. */
export function getFreightPotencialPromotion(state: BasketState) {
  const { potentialPromotion } = getSelectedOrDefaultFreightOption(state)
  const promotions = state.freightDomain.freightPromotions.data ?? []
  const own = promotions.find(({ ruleId }) => ruleId === potentialPromotion?.promotionId)
  return { ...potentialPromotion, promotionMessage: own?.description ?? '' }
}

export const hasPhysicalProduct = ({ basketDomain }: BasketState) =>
  basketDomain.cart.data?.lines?.some(({ product }) => product?.productType === 'PHYSICAL') ?? false

export const isCartFulfilled = ({ basketDomain }: BasketState) => basketDomain.cart.status === 'FULFILLED'

export const shouldDisplayPickUpInStoreBanner = ({ config, basketDomain }: BasketState) =>
  Boolean(
    config.enablePickUpInStoreBanner &&
    basketDomain.cart.data?.pickUpInStore?.eligible &&
    basketDomain.stores.data?.length,
  )

export const shouldShowShipFromStoreBanner = (state: BasketState) =>
  isShipFromStoreEligible(state) &&
  isShipFromStoreEnabled(state) &&
  !isFreightLoading(state) &&
  !isShipFromStoreSelected(state) &&
  isLogged(state)

/** The store where the order is picked up. */
export function getStoreDeliveryDetails({ freight }: BasketState) {
  const { name = '', address = '' } = freight.store
  return { name, address }
}

export const getShipFromStorePrice = (state: BasketState) =>
  getFreightOptions(state).find(({ id }) => id === 'EXPRESS')?.price ?? 0

/** What the delivery card can show. */
const FREIGHT_BOX_STATE = {
  LOADING: 'LOADING',
  VIRTUAL_PRODUCTS: 'VIRTUAL_PRODUCTS',
  PICK_UP_IN_STORE: 'PICK_UP_IN_STORE',
  SHIP_FROM_STORE: 'SHIP_FROM_STORE',
  SELECTED: 'SELECTED',
  UNSELECTED: 'UNSELECTED',
} as const
export type FreightBoxState = keyof typeof FREIGHT_BOX_STATE

export function freightBoxState(flags: FreightBoxFlags): FreightBoxState {
  if (flags.isFreightLoading) return 'LOADING'
  if (flags.isAllVirtualProducts) return 'VIRTUAL_PRODUCTS'
  if (flags.isShipFromStore) return 'SHIP_FROM_STORE'
  if (flags.isPickupInStoreElegible) return 'PICK_UP_IN_STORE'
  return flags.shouldDisplaySelectedFreightDetails ? 'SELECTED' : 'UNSELECTED'
}
type FreightBoxFlags = Record<
  | 'isFreightLoading'
  | 'isAllVirtualProducts'
  | 'isShipFromStore'
  | 'isPickupInStoreElegible'
  | 'shouldDisplaySelectedFreightDetails',
  boolean
>
