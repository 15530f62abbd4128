import { useEffect, useEffectEvent, useRef } from 'react'
import { createStore, useStore } from 'zustand'
import { appEvents } from '../../core/events'
import { useIsInFront } from '../../core/navigation'

/** How often a customer has changed something about orders or vouchers, on whichever screen. */
const changes = createStore(() => ({ count: 0 }))
export function noteChange() {
  changes.setState(({ count }) => ({ count: count + 1 }))
  appEvents.emit('ordersChanged', undefined)
}

/** Loads a screen again when the customer comes back to it and an action has changed something since. */
export function useReturn(load: () => Promise<void>) {
  const count = useStore(changes, (state) => state.count)
  const known = useRef(count)
  const isInFront = useIsInFront()
  const reload = useEffectEvent(load)
  useEffect(() => {
    if (!isInFront || known.current === count) return
    known.current = count
    void reload()
  }, [isInFront, count])
}
