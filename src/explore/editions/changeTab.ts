import { BrandManager } from '../../core/brand'
import { logEvent } from '../../core/tracking'
import { ExploreAnalytics } from '../tracking/ExploreAnalytics'

/** The events by tab. The bar once had four tabs, and the names have stayed. */
const events = [
  'EXPLORE_VIEW_FOR_YOU',
  'EXPLORE_VIEW_CARDS_TINDER',
  'EXPLORE_VIEW_WISHLIST',
  'EXPLORE_VIEW_LAST_VIEWED',
]

/** Tells analytics which tab shows after a move; page analytics only when the bar has a `pageName`. */
export function changeTab(index: number, pageName?: string) {
  if (events[index]) logEvent(events[index])
  if (pageName)
    ExploreAnalytics.logAdobeExploreState(BrandManager.brand, index ? `${pageName}:Favoritos` : pageName)
}
