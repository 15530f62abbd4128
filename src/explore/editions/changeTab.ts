import { logEvent } from '../../core/tracking'
import { ExploreAnalytics } from '../tracking/ExploreAnalytics'

const events = [
  'EXPLORE_VIEW_FOR_YOU',
  'EXPLORE_VIEW_CARDS_TINDER',
  'EXPLORE_VIEW_WISHLIST',
  'EXPLORE_VIEW_LAST_VIEWED',
]

/** Tells analytics which tab shows after a move. */
export function changeTab(index: number, brand?: string, pageName?: string) {
  if (events[index]) logEvent(events[index])
  if (index > 1 || !brand || !pageName) return
  ExploreAnalytics.logAdobeExploreState(brand, index ? `${pageName}:Favoritos` : pageName)
}
