import type { Credentials } from '../shell'

/** What features tell each other, with its payload. The shell's own events come through `EventManager`. */
export type AppEvents = {
  /** The customer's default wishlist changed. */
  refreshWishlist: Credentials
  /** A coupon was activated or its code copied; holds the code. */
  'crossCupom:activated': string
}

type Listener = (payload: never) => void
const listeners = new Map<keyof AppEvents, Set<Listener>>()

/** Reaches every listener of the app at once, on whatever screen it is. */
export const appEvents = {
  addListener<Name extends keyof AppEvents>(event: Name, listener: (payload: AppEvents[Name]) => void) {
    const all = listeners.get(event) ?? new Set()
    listeners.set(event, all.add(listener))
    return { remove: () => void all.delete(listener) }
  },

  emit<Name extends keyof AppEvents>(event: Name, payload: AppEvents[Name]) {
    for (const listener of listeners.get(event) ?? []) listener(payload as never)
  },
}
