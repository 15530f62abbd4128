import { HotsiteService, isWorldProducts, type HotsiteStore } from '../../../listing'
import { fetchEmojiProducts } from './emojiSearch'

/** Loads the next products as the list comes to its end; the service has one page in flight at a time. */
export function loadMore(page: HotsiteStore) {
  const { canShowProductList, lastFilteredProductsRequestEndpoint, emojiSearch, hotsiteParams, offset } =
    page.state
  if (!canShowProductList || page.state.loadingFirstProductCells) return
  // Nothing follows a first page without products, except in an emoji search, whose first page is loaded from here.
  if (!offset && !emojiSearch) return
  page.setState({ loadProductsError: undefined })
  if (lastFilteredProductsRequestEndpoint) void HotsiteService.fetchFilteredProducts(page)
  else if (emojiSearch) void fetchEmojiProducts(page)
  else void HotsiteService.fetchProducts(page, false, isWorldProducts(hotsiteParams))
}
