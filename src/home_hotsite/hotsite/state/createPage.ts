import { createStore, type StoreApi } from 'zustand/vanilla'
import { createHotsiteStore, type HotsiteProps, type HotsiteStore } from '../../../listing'

/** What the screen shows over its page, and the answers of its postal-code check. */
export type ScreenState = {
  isProductListFilterModalVisible: boolean
  /** Whether a message is to show when filters are applied next. */
  canShowFilterChangeMessageBar: boolean
  filterChangeMessageBarVisible: boolean
  /** The bar above the products has come to stick to the top. */
  isToolbarStuck: boolean
  loadingZipcodeSearch: boolean
  zipcodeSearchResult?: unknown
}

/** A page of the site with the screen that shows it. */
export type Page = HotsiteStore & { readonly screen: StoreApi<ScreenState> }

export function createPage(props: HotsiteProps): Page {
  const screen = createStore<ScreenState>(() => ({
    isProductListFilterModalVisible: false,
    canShowFilterChangeMessageBar: true,
    filterChangeMessageBarVisible: false,
    isToolbarStuck: false,
    loadingZipcodeSearch: false,
  }))
  function showFilterMessage() {
    const { canShowFilterChangeMessageBar: isNews } = screen.getState()
    screen.setState({ canShowFilterChangeMessageBar: true, filterChangeMessageBarVisible: isNews })
    if (isNews) setTimeout(() => screen.setState({ filterChangeMessageBarVisible: false }), 3000)
  }
  return Object.assign(createHotsiteStore(props), { screen, showFilterMessage })
}
