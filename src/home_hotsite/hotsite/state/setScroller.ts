import type { HotsiteStore } from '../../../listing'

/** Lets the page bring its products into view for as long as its list shows. */
export function setScroller(page: HotsiteStore, scroll: () => void) {
  page.scrollToProductList = scroll
  return () => {
    page.scrollToProductList = undefined
  }
}
