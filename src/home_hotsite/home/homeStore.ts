import { createStore, type StoreApi } from 'zustand/vanilla'
import type { WidgetCopies } from '../../content_blocks'
import type { BlockConfigs, PageEntry } from '../../content_engine'
import type { ComponentData } from '../../core/api'
import { createRunner, type Runner } from '../../core/loading'

/** The home's settings, as the shell gives them. */
export type HomeConfigs = BlockConfigs & {
  screen_id?: string
  no_cache?: unknown
  cache_expiration_days?: number
  /** The names of the widgets that show, a list or a text with commas; all of them where it is missing. */
  enabled_features?: string | string[]
  /** Positions whose blocks show in the second list, whatever they are. */
  home_critical_positions?: string
  lastViewedPlacementId?: string
  /** The slots of the day's offer. */
  offers_position?: string
}
export type HomeProps = { configs: HomeConfigs; screenProps: { configs: HomeConfigs } }

/** The published coupon that greets new customers. */
export type HomeCoupon = ComponentData & {
  coupon: string
  backgroundColor?: string
  modalTopImageUrl?: string
  modalBottomImageUrl?: string
}

export type HomeTemplateState = {
  /** The last load failed; null before any has ended. */
  tessikError: boolean | null
  flexTessik1Content: PageEntry[]
  flexTessik1ContentCache: PageEntry[]
  flexTessik2Content: PageEntry[]
  flexTessik2ContentCache: PageEntry[]
  /** The cached answers of the customer's own widgets: nothing shows below the first list before they have been read. */
  widgetCopies?: WidgetCopies
  /** When fresh content last arrived. */
  lastTessikUpdate: number
  /** Only the top of the first list is there yet; what comes next would push everything below it down. */
  isTopOnly: boolean
  /** The visible part of the first list has been drawn. */
  isDrawn: boolean
  /** Both lists have been loaded. */
  isComplete: boolean
  firstLaunchCoupon: HomeCoupon | null
  showFirstLaunchCoupon: boolean
}

/** The home has two lists of blocks, with the customer's own widgets between them. */
export type HomeList = 1 | 2

/** What is published now, or what the device kept until that is there. */
export function shownContent(state: HomeTemplateState, list: HomeList) {
  const published = state[`flexTessik${list}Content`]
  return published.length ? published : state[`flexTessik${list}ContentCache`]
}

/** One home screen: what it shows, and its loads. */
export type HomeStore = StoreApi<HomeTemplateState> & {
  readonly props: HomeProps
  readonly loads: Runner<Partial<HomeTemplateState>>
}

export function createHomeStore(props: HomeProps): HomeStore {
  const store = createStore<HomeTemplateState>(() => ({
    tessikError: null,
    flexTessik1Content: [],
    flexTessik1ContentCache: [],
    flexTessik2Content: [],
    flexTessik2ContentCache: [],
    lastTessikUpdate: 0,
    isTopOnly: false,
    isDrawn: false,
    isComplete: false,
    firstLaunchCoupon: null,
    showFirstLaunchCoupon: false,
  }))
  return { ...store, props, loads: createRunner((changes) => store.setState(changes)) }
}
