import { useEffect, useEffectEvent, useRef } from 'react'
import { createStore, useStore } from 'zustand'
import { appEvents } from '../../core/events'
import { useIsInFront } from '../../core/navigation'

/** Counts the customer's changes to orders and vouchers, on any screen. */
const changes = createStore(() => ({ count: 0 }))
export function noteChange() {
  changes.setState(({ count }) => ({ count: count + 1 }))
  appEvents.emit('ordersChanged', undefined)
}

/** Reloads a screen when the customer comes back to it after such a change. */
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
