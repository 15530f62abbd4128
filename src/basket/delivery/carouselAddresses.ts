import { removeCepMask } from '../../offers'
import { getConfig } from '../config/getConfig'
import type { BasketState } from '../store/basketStore'
import type { CustomerAddress, FreightOption, FreightResult } from '../store/records'
import { createAddress } from '../texts/addressLines'
import { isShipFromStoreContext } from '../store/shipFromStore'

/** The carousel's last card, which leads to all addresses. */
export const SHOW_ALL_ADDRESSES = 'SHOW_ALL_ADDRESSES'
/** How many addresses the carousel shows before that card. */
export const maxAddressesInCarousel = () => getConfig().maxAddressesInCarousel ?? 1

const allOf = ({ freightDomain }: BasketState) => freightDomain.addresses.data ?? []
const freightAt = ({ freightDomain }: BasketState, { id }: CustomerAddress) =>
  freightDomain.freightsForAddresses.data?.find(({ addressId }) => addressId === id)

/** The customer's addresses. If a store ships the cart, only those that it delivers to. */
function offered(state: BasketState) {
  const reaches = (address: CustomerAddress) =>
    freightAt(state, address)?.options?.some(({ id }) => id === 'EXPRESS')
  return isShipFromStoreContext(state) ? allOf(state).filter(reaches) : allOf(state)
}

const itemOf = (state: BasketState, address: CustomerAddress, freight: FreightResult = {}) => ({
  id: address.id,
  recipientName: address.recipientName ?? '',
  main: address.main,
  zipCode: removeCepMask(address.zipCode),
  address: createAddress(address),
  // An unknown error says nothing about the address: it stays selectable, and selecting it asks again.
  isAddressDeliverable: !freight.errorCode || freight.errorCode === 'UNKNOWN',
  isSelected: state.freight.selectedAddress?.id === address.id,
  freightId: freight.id,
  freightOption: (freight.options?.find((option) => option.default) ?? {}) as Partial<FreightOption>,
})
/** An address with what delivery there costs. */
export type CarouselAddress = ReturnType<typeof itemOf>
export type CarouselItem = CarouselAddress | { type: typeof SHOW_ALL_ADDRESSES }

export const getAllAddresses = (state: BasketState) =>
  offered(state).map((address) => itemOf(state, address, freightAt(state, address)))

export const shouldShowMoreAddresses = (state: BasketState) => allOf(state).length > maxAddressesInCarousel()

/** The first addresses, the selected one, and the card that leads to all of them. */
export function getAddresses(state: BasketState): CarouselItem[] {
  const items = getAllAddresses(state).slice(0, maxAddressesInCarousel())
  if (!shouldShowMoreAddresses(state)) return items
  const { selectedAddress } = state.freight
  const isMissing = selectedAddress && !items.some(({ id }) => id === selectedAddress.id)
  const { data } = state.freightDomain.selectedFreight
  const selected = isMissing ? [itemOf(state, selectedAddress, data ?? undefined)] : []
  return [...items, ...selected, { type: SHOW_ALL_ADDRESSES }]
}

/** Where the selected address stands in the carousel; -1 for a typed postal code. */
export function getSelectedAddressIndex(state: BasketState) {
  const { freightCalculatedFrom, selectedAddress } = state.freight
  if (freightCalculatedFrom === 'ZIPCODE' || !selectedAddress) return -1
  return getAddresses(state).findIndex((item) => 'id' in item && item.id === selectedAddress.id)
}
