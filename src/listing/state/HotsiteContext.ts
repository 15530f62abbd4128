import type { SlugResult } from '../../core/api'
import type { ScreenProperties } from '../../core/config'
import type { HotsiteConfigs } from '../settings'
import type { HotsiteScreenState } from './HotsiteScreenState'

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

/** The screen that the hotsite service works for. `setState` merges at once; the next line reads the result. */
export type HotsiteContext = {
  readonly props: HotsiteProps
  readonly state: HotsiteScreenState
  readonly _isMounted: boolean
  setState: (changes: Partial<HotsiteScreenState>) => void
  /** Set once a search is in the history; from then on the screen tracks it. */
  searchFinished?: boolean
  /** Brings the products into view. */
  scrollToProductList?: () => void
}
