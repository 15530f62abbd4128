import {
  isProductDiffEnabled,
  isProgressiveDiscountEnable,
  isSoldAndDeliveredByEnable,
} from '../config/flags'
import { isPickUpInStore } from '../store/basketStatus'
import type { BasketState } from '../store/basketStore'
import { isLogged } from '../store/customer'
import { modalProps } from '../store/modalProps'
import { removeCartLine, removeServiceFromCartLine, updateCartLineQuantity } from './cartLines'
import { favoriteProductFromCartLine } from './favoriteLine'
import { extractLinesFromState } from './lines'

/** The classic basket's lines, and what customers can do with them. */
export const productListPropsOf = (state: BasketState) => ({
  lines: extractLinesFromState(state),
  brand: state.config.brand ?? 'ovra',
  isLoading: state.basketDomain.cart.status === 'REQUESTED',
  isPickUpInStore: isPickUpInStore(state),
  isLogged: isLogged(state),
  enableSoldAndDeliveredBy: isSoldAndDeliveredByEnable(state),
  enableProgressiveDiscount: isProgressiveDiscountEnable(state),
  enableProductDiff: isProductDiffEnabled(state),
  modalProps,
  onChangeQuantity: (lineId: string) => (quantity: number) => updateCartLineQuantity(lineId, quantity),
  onRemove: removeCartLine,
  onRemoveService: (lineId: string) => (service: { id: string; productSku: string }) =>
    removeServiceFromCartLine(lineId, service),
  onFavorite: favoriteProductFromCartLine,
})
