import { useSyncExternalStore } from 'react'
import { basketStore } from './basketStore'

const follow = (tell: () => void) => basketStore.subscribe(tell)
const stateNow = () => basketStore.getState()

/** Subscribes a component to the whole state of the store. */
export const useBasketState = () => useSyncExternalStore(follow, stateNow)
