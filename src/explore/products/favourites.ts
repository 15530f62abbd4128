import { tellRefusedStep } from '../../brand_views'
import { appEvents } from '../../core/events'
import { announceSaved } from '../../core/favourites'
import { currentCustomer, hasCustomer } from '../../core/session'
import { gate } from '../../core/timing'
import { trackADBMobileFavoriteAction } from '../../core/tracking'
import { reported } from '../api/reported'
import { chosenSkuId } from '../api/productRules'
import { removeSavedProduct, saveProduct } from '../api/savedProducts'
import { detailActions } from '../store/detailSlice'
import type { ExploreThunk } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'
import { recommendationsActions } from '../store/recommendationsSlice'
import { postProductEventToVorla } from '../tracking/collectorEvents'
import { ExploreAnalytics } from '../tracking/ExploreAnalytics'
import { recommendationFeedback } from '../vendor/recommendationFeedback'

/** Shows a product as saved or not, wherever the feed draws it. */
export const markProduct =
  (prodId: string, isFavorited: boolean): ExploreThunk =>
  (dispatch) => {
    dispatch(recommendationsActions.productMarked({ prodId, isFavorited }))
    dispatch(detailActions.productMarked({ prodId, isFavorited }))
  }

/** Asking who it is lets the feed know also where the shell doesn't tell of the login by itself. */
const logInFirst = async () => (await hasCustomer()) && Boolean((await currentCustomer()).customerId)

/** What became of a change of the saved products, which a visitor may decline to log in for. */
export type Saving = 'done' | 'failed' | 'declined'

/** The products whose hearts wait for the wishlist's answer. */
const pending = new Set<string>()

/** Saves a product or lets it go, which only a customer can: a visitor logs in first. */
const changeSaved =
  (product: ExploreProduct, isFavorited: boolean): ExploreThunk<Promise<Saving>> =>
  async (dispatch, getState) => {
    if (!getState().session.customerId && !(await logInFirst())) return 'declined'
    // Two presses may have waited for one login.
    if (pending.has(product.prodId)) return 'declined'
    pending.add(product.prodId)
    return dispatch(sendSaved(product, isFavorited)).finally(() => pending.delete(product.prodId))
  }

/** The heart changes at once, and back with a word when that isn't done. */
const sendSaved =
  (product: ExploreProduct, isFavorited: boolean): ExploreThunk<Promise<Saving>> =>
  async (dispatch, getState) => {
    const { session } = getState()
    dispatch(markProduct(product.prodId, isFavorited))
    const change = isFavorited ? saveProduct : removeSavedProduct
    const isDone = await reported('changeSaved error', false, () => change(session, product))
    // What the customer before saved is no favourite of the next one.
    if (getState().session.customerId !== session.customerId) return isDone ? 'done' : 'failed'
    if (isDone) {
      announceSaved(product.prodId, isFavorited, chosenSkuId(product))
      appEvents.emit('refreshWishlist', {})
    } else {
      dispatch(markProduct(product.prodId, !isFavorited))
      tellRefusedStep()
    }
    return isDone ? 'done' : 'failed'
  }

export const addProductToWishlist =
  (product: ExploreProduct): ExploreThunk<Promise<Saving>> =>
  (dispatch, getState) => {
    recommendationFeedback.favoriteProduct(product, getState().session.qarvUID)
    trackADBMobileFavoriteAction({
      IS_FAVORITE: true,
      IS_BLACK_FRIDAY: true,
      PRODUCT_NAME: product.name,
      PRODUCT_ID: product.prodId,
      PRODUCT_PRICE: product.price ?? 'R$ 0,0',
    })
    return dispatch(changeSaved(product, true))
  }

const mayLogIn = gate()

/**
 * A press on a product's heart; one that waits for its answer takes no other. It doesn't wait for a visitor's login, which
 * the shell may never answer: the next press asks again.
 */
export const addOrRemoveProductToWishlist =
  (product: ExploreProduct): ExploreThunk =>
  (dispatch, getState) => {
    const { session } = getState()
    if (pending.has(product.prodId) || (!session.customerId && !mayLogIn())) return
    const isRemoved = Boolean(product.isFavorited)
    void dispatch(changeSaved(product, !isRemoved))
    if (!isRemoved) recommendationFeedback.favoriteProduct(product, session.qarvUID)
    postProductEventToVorla(session, isRemoved ? 'product-dislike' : 'product-like', 'product-feed', product)
    ExploreAnalytics.likeDislikeState(session.configs.brand, product, isRemoved)
  }
