import { createStore, type StoreApi } from 'zustand/vanilla'
import type { HotsiteContext, HotsiteProps } from './HotsiteContext'
import { getCurrentSortBy, initialState, type HotsiteScreenState } from './HotsiteScreenState'

/** The state of one hotsite screen, which components read with zustand's `useStore`. */
export type HotsiteStore = HotsiteContext &
  StoreApi<HotsiteScreenState> & {
    /** Call it in an effect: what is loaded counts until the returned function runs. */
    mount: () => () => void
  }

export function createHotsiteStore(props: HotsiteProps): HotsiteStore {
  const { configs, deepLink } = props.screenProps
  const api = createStore(() => initialState(getCurrentSortBy(configs, deepLink)))
  let isMounted = false
  return {
    ...api,
    props,
    get state() {
      return api.getState()
    },
    get _isMounted() {
      return isMounted
    },
    mount() {
      isMounted = true
      return () => void (isMounted = false)
    },
  }
}
