import { appEvents } from '../core/events'
import { orElse } from '../core/failures'
import { mirrorSession } from '../core/session'
import { EventManager } from '../core/shell'
import { store } from './store'
import { syncTemporaryListToWishlist } from './syncTemporaryList'
import { hasNewToken, leaveWishlist, reloadWishlist } from './wishlistActions'

let screens = 0
let isFollowing = false

/** Keeps the list that of whoever is logged in, once for all the screens that show it. */
export function followSession() {
  screens++
  if (!isFollowing) listen()
  isFollowing = true
  return () => {
    if (!--screens) leaveWishlist()
  }
}

function listen() {
  // Made before anything listens here, the store hears of the session first.
  const shared = store()
  const reload = () => void (screens && reloadWishlist())
  mirrorSession(({ customerId }, before) => {
    if (!before || before.customerId === customerId) return
    if (screens) return reload()
    // Nobody looks at the list, but what a visitor saved in it still belongs to whoever logs in.
    if (shared.getState().wishlist.merge)
      void orElse('syncTemporaryListToWishlist error', undefined, syncTemporaryListToWishlist)
  })
  EventManager.addListener('reloadWishlist', reload)
  EventManager.addListener('refreshToken', () => {
    if (hasNewToken()) reload()
  })
  appEvents.addListener('refreshWishlist', reload)
}
