/*
 * Holds the actions that the deck and the list of likes dispatch. They read the session from the
 * store at the moment of dispatch, so the views needn't pass customer data along, and leave most
 * of the work to shared functions.
 */
import { BrandManager } from '../../core/brand'
import { logEvent } from '../../core/tracking'
import { chosenSkuId, getFeaturedPartnerId } from '../api/productRules'
import type { Decision } from '../swipe_game/CardDeck'
import { addProductToCart, shareLink, tellDecision } from '../swipe_game/tinderActions'
import { LastViewedProducts } from '../products/lastViewed'
import { openProductPage } from '../products/openProduct'
import type { ExploreThunk } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'

export const tellJudgement =
  (decision: Decision): ExploreThunk =>
  (_dispatch, getState) =>
    tellDecision(decision, getState().session.qarvUID)

export const shareFind =
  (product: ExploreProduct): ExploreThunk =>
  () =>
    shareLink(product)

/** Without a variation there is nothing to buy. */
export const addFindToCart =
  (product: ExploreProduct): ExploreThunk =>
  () => {
    const sku = chosenSkuId(product)
    // Leaves before the event too, so nothing is logged for a product that didn't go into the
    // cart.
    if (!sku) return
    addProductToCart(sku, getFeaturedPartnerId(product), product.prodId)
    logEvent('EXPLORE_TINDER_ADD_TO_CART', { productId: product.prodId, product_price: product.price })
  }

export const openLikedFind =
  (product: ExploreProduct): ExploreThunk =>
  (_dispatch, getState) => {
    // Isn't awaited: the product is noted as viewed and the event is logged while the page is
    // still opening.
    void openProductPage(BrandManager.brand, product)
    LastViewedProducts.addProductId(product.prodId, getState().session.customerId)
    logEvent('EXPLORE_TINDER_PRODUCTS_LIKE_TODAY_PRODUCT_SELECTED', { productId: product.prodId })
  }
