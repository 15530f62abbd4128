import {
  checkCanShowProductList,
  HotsiteService,
  isWorldProducts,
  type HotsiteConfigs,
  type HotsiteScreenState,
  type HotsiteStore,
} from '../../../listing'
import { fetchEmojiProducts } from './emojiSearch'

export const canListProducts = (state: HotsiteScreenState, configs: HotsiteConfigs) =>
  checkCanShowProductList(state.categoryType, state.hotsiteParams, state.pageParams, configs)

/** Loads the next products as the list comes to its end; the service has one page in flight at a time. */
export function loadMore(page: HotsiteStore) {
  const { lastFilteredProductsRequestEndpoint, emojiSearch, hotsiteParams } = page.state
  if (!canListProducts(page.state, page.props.screenProps.configs)) return
  if (lastFilteredProductsRequestEndpoint) void HotsiteService.fetchFilteredProducts(page)
  else if (emojiSearch) void fetchEmojiProducts(page)
  else void HotsiteService.fetchProducts(page, false, isWorldProducts(hotsiteParams))
}
