import { appEvents } from '../core/events'
import { orElse } from '../core/failures'
import { mirrorSession } from '../core/session'
import { EventManager } from '../core/shell'
import { store } from './store'
import { syncTemporaryListToWishlist } from './syncTemporaryList'
import { hasNewToken, leaveWishlist, reloadWishlist } from './wishlistActions'

let screens = 0
let isFollowing = false

/** Keeps the list up to date with the session, through one set of listeners for all screens that show it. */
export function followSession() {
  screens++
  if (!isFollowing) listen()
  isFollowing = true
  return () => {
    if (!--screens) leaveWishlist()
  }
}

function listen() {
  // The store must exist before these listeners do, so that it receives a new session first.
  const shared = store()
  const reload = () => void (screens && reloadWishlist())
  mirrorSession(({ customerId }, before) => {
    if (!before || before.customerId === customerId) return
    if (screens) return reload()
    // No screen shows the list, but a visitor's products must still be merged into the customer's.
    if (shared.getState().wishlist.merge)
      void orElse('syncTemporaryListToWishlist error', undefined, syncTemporaryListToWishlist)
  })
  EventManager.addListener('reloadWishlist', reload)
  EventManager.addListener('refreshToken', () => {
    if (hasNewToken()) reload()
  })
  appEvents.addListener('refreshWishlist', reload)
}
