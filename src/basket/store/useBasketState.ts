import { useSyncExternalStore } from 'react'
import { basketStore } from './basketStore'

const follow = (tell: () => void) => basketStore.subscribe(tell)
const stateNow = () => basketStore.getState()

/** The store's whole state, for a component and its selectors. */
export const useBasketState = () => useSyncExternalStore(follow, stateNow)
