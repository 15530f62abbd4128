import { addressProblem } from '../delivery/freightScreenSelectors'
import { createFreightTimeMessage } from '../delivery_time/classicMessages'
import { isShipFromStoreSelected } from '../store/shipFromStore'
import { basketStore, type BasketState } from '../store/basketStore'
import { createSelectAddressModeAction } from '../store/freight'
import {
  freightBoxState,
  getDisplayMode,
  getFreightOptions,
  getFreightStatus,
  getSelectedAddress,
  getSelectedOrDefaultFreightOption,
  getShipFromStorePrice,
  getStoreDeliveryDetails,
  hasPhysicalProduct,
  isCartFulfilled,
  isFreightLoading,
  selectedCep,
  shouldDisplayPickUpInStoreBanner,
  shouldDisplaySelectedFreightDetails,
  shouldShowShipFromStoreBanner,
} from '../store/freightSelectors'

/** The delivery time of the selected option, or of the default one. */
export const getFreightTimeMessage = (state: BasketState) =>
  createFreightTimeMessage(state, {
    component: 'FREIGHT_COMPONENT',
    payload: { freightOptionId: getSelectedOrDefaultFreightOption(state).id ?? '' },
  })

/** Why there is no delivery to the chosen place. */
export const deliveryProblem = (state: BasketState) =>
  getFreightStatus(state) === 'FAILED' && freightPropsOf(state).freightBoxState === 'SELECTED'
    ? addressProblem(state)
    : undefined

/** What the delivery header of the classic basket shows. */
export const freightPropsOf = (state: BasketState) => ({
  freightStatus: getFreightStatus(state),
  freightBoxState: freightBoxState({
    isFreightLoading: isFreightLoading(state),
    isAllVirtualProducts: isCartFulfilled(state) && !hasPhysicalProduct(state),
    isShipFromStore: isShipFromStoreSelected(state),
    isPickupInStoreElegible: shouldDisplayPickUpInStoreBanner(state),
    shouldDisplaySelectedFreightDetails: shouldDisplaySelectedFreightDetails(state),
  }),
  selectedFreightDetailsProps: {
    freightTimeMessage: getFreightTimeMessage(state),
    displayMode: getDisplayMode(state),
    selectedCep: selectedCep(state),
    selectedAddress: getSelectedAddress(state),
    storeDeliveryDetails: getStoreDeliveryDetails(state),
  },
  physicalProduct: hasPhysicalProduct(state),
  isPickupInStoreElegible: shouldDisplayPickUpInStoreBanner(state),
  // The banner calls a price of 0 free, so it needs to know the price.
  shouldShowShipFromStoreBanner:
    shouldShowShipFromStoreBanner(state) &&
    getFreightOptions(state).some(({ id, price }) => id === 'EXPRESS' && price !== undefined),
  isShipFromStoreTodayEnabled: state.config.enableShipFromStoreToday ?? false,
  shipFromStorePrice: getShipFromStorePrice(state),
  onSelectShipFromStore: () => void basketStore.dispatch(createSelectAddressModeAction()),
})
