import type { SlugResult } from '../../core/api'
import type { ScreenProperties } from '../../core/config'
import type { Runner } from '../../core/loading'
import type { HotsiteConfigs } from '../settings'
import type { ListingState } from './ListingState'

/** What the shell hands a screen that shows a page of the site. */
export type HotsiteScreenProps = ScreenProperties & {
  configs: HotsiteConfigs
  /** The path of the page. */
  slugURL?: string
  /** The page, where the shell resolved it already; a record or its JSON. */
  slug?: SlugResult | string
  deepLink?: ScreenProperties['deepLink'] & { query?: string }
  searchString?: string
  searchContext?: string
}

/** The feature's own stack, for screens that run in one. */
type HotsiteNavigation = {
  setParams?: (params: { title: string }) => void
  state?: {
    params?: {
      title?: string
      link?: string
      item?: { link?: string; linkUrl?: string }
      fetchSlug?: boolean
    }
  }
}

export type HotsiteProps = { screenProps: HotsiteScreenProps; navigation?: HotsiteNavigation }

/** The levels of a page's loads: a new load also cancels those of the levels after its own. */
export const loadLevels = ['page', 'listing', 'filters'] as const

/** The page that the hotsite service works for. `setState` merges synchronously: the next line reads the result. */
export type HotsitePage = {
  readonly props: HotsiteProps
  readonly state: ListingState
  readonly _isMounted: boolean
  readonly loads: Runner<Partial<ListingState>, (typeof loadLevels)[number]>
  setState: (changes: Partial<ListingState>) => void
  /** Set once a search is in the history; from then on the screen tracks it. */
  searchFinished?: boolean
  /** Brings the products into view. */
  scrollToProductList?: () => void
  /** Tells the customer that the products are filtered now. */
  showFilterMessage?: () => void
}
