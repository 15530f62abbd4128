import { appEvents } from '../core/events'
import { EventManager } from '../core/shell'
import { store } from './store'
import { leaveWishlist, reloadWishlist, syncTemporaryListToWishlist } from './wishlistActions'

let screens = 0
let following: { remove: () => void }[] = []

/** Keeps the list that of whoever is logged in, once for all the screens that show it. */
export function followSession() {
  if (!screens++) following = listen()
  return () => {
    if (--screens) return
    for (const listening of following) listening.remove()
    leaveWishlist()
  }
}

const listen = () => [
  EventManager.addUserLoginListener((session) => void syncTemporaryListToWishlist(session)),
  EventManager.addUserLogoutListener(
    (session) => void reloadWishlist({ ...session, customerId: '', token: '' }),
  ),
  EventManager.addListener('reloadWishlist', (session) => void reloadWishlist(session)),
  EventManager.addListener('refreshToken', (session) => {
    const isNew = session?.token && session.token !== store().getState().wishlist.credentials.token
    if (isNew) void reloadWishlist(session)
  }),
  appEvents.addListener('refreshWishlist', (session) => void reloadWishlist(session)),
]
