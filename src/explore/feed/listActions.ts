/*
 * Holds the thunks behind the feed's list: loading, retrying, paging, refreshing and opening a
 * product. Retrying and paging set their own flag and then share `loadFeed`, which fetches
 * products only once profiles are saved.
 */
import { logEvent, pfmParams } from '../../core/tracking'
import { LastViewedProducts } from '../products/lastViewed'
import { openProductPage } from '../products/openProduct'
import { fetchCustomerClusters } from '../profiles/profileActions'
import { customerActions } from '../store/customerSlice'
import type { ExploreThunk } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'
import { recommendationsActions } from '../store/recommendationsSlice'
import { fetchRecommendations } from './feedActions'

/** Loads the profiles first, then the products. */
export const loadFeed = (): ExploreThunk => (dispatch, getState) =>
  void dispatch(
    getState().customer.savedCustomerClustersIds.length
      ? fetchRecommendations()
      : fetchCustomerClusters(true),
  )

export const loadAgain = (): ExploreThunk => (dispatch) => {
  dispatch(recommendationsActions.updateRecommendationsLoadingSpinner(true))
  dispatch(loadFeed())
}

/**
 * Clears the last failure before asking again, so the old error doesn't stand beside the new
 * request.
 */
export const loadMore = (): ExploreThunk => (dispatch) => {
  dispatch(recommendationsActions.updateErrorOnFetchRecommendations(false))
  dispatch(loadFeed())
}

/**
 * Starts from the profiles even if some were saved, unlike `loadFeed`, because the customer's
 * state is reset too.
 */
export const refresh = (): ExploreThunk => (dispatch) => {
  dispatch(customerActions.resetCustomerToRefresh())
  dispatch(recommendationsActions.resetRecommendationsToRefresh())
  dispatch(recommendationsActions.updateRecommendationsRefreshing(true))
  void dispatch(fetchCustomerClusters(true))
}

export const openFromFeed =
  (product: ExploreProduct, index: number): ExploreThunk =>
  (_dispatch, getState) => {
    const { configs, customerId } = getState().session
    // Positions are counted from 1, so the first product, index 0, is reported as 1.
    const picked = pfmParams('favoritos', 'Explore', 'Vitrine', index + 1, 'Favoritos')
    void openProductPage(configs.brand, product, picked)
    // Kept under the session's customer, so each has their own history.
    LastViewedProducts.addProductId(product.prodId, customerId)
    logEvent('EXPLORE_VIEW_FOR_YOU_PRODUCT_SELECTED', { productId: product.prodId })
  }
