import { createStore, type StoreApi } from 'zustand/vanilla'
import { createRunner } from '../../core/loading'
import { loadLevels, type HotsitePage, type HotsiteProps } from './HotsitePage'
import { getCurrentSortBy, initialState, type ListingState } from './ListingState'

/** A page of the site with its listing, whose state components read with zustand's `useStore`. */
export type HotsiteStore = HotsitePage &
  StoreApi<ListingState> & {
    /** To be called in an effect: loads write into the store until the returned function is called. */
    mount: () => () => void
  }

export function createHotsiteStore(props: HotsiteProps): HotsiteStore {
  const { configs, deepLink } = props.screenProps
  const api = createStore(() => initialState(getCurrentSortBy(configs, deepLink)))
  let isMounted = false
  const write = (changes: Partial<ListingState>) => {
    if (isMounted) api.setState(changes)
  }
  const loads = createRunner(write, ...loadLevels)
  return {
    ...api,
    props,
    loads,
    get state() {
      return api.getState()
    },
    get _isMounted() {
      return isMounted
    },
    mount() {
      isMounted = true
      return () => {
        isMounted = false
        loads.cancel()
      }
    },
  }
}
