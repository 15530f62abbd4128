import { BrandManager } from '../../core/brand'
import { logEvent } from '../../core/tracking'
import { ExploreAnalytics } from '../tracking/ExploreAnalytics'

/** Known by these names since the bar had four tabs. */
const events = [
  'EXPLORE_VIEW_FOR_YOU',
  'EXPLORE_VIEW_CARDS_TINDER',
  'EXPLORE_VIEW_WISHLIST',
  'EXPLORE_VIEW_LAST_VIEWED',
]

/** Tells analytics which tab shows after a move; page analytics only know the bars with a name. */
export function changeTab(index: number, pageName?: string) {
  if (events[index]) logEvent(events[index])
  if (pageName)
    ExploreAnalytics.logAdobeExploreState(BrandManager.brand, index ? `${pageName}:Favoritos` : pageName)
}
