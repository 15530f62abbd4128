import { createStore, type StoreApi } from 'zustand/vanilla'
import { bugsnagClearUser, bugsnagSetUser } from '../crash'
import { appEvents } from '../events'
import { EventManager, type Credentials } from '../shell'
import { loginOf, type Login } from './login'

/** Who is logged in; empty texts for nobody. */
export type Session = {
  readonly customerId: string
  readonly token: string
  /** The id of a visitor's wishlist, which the shell keeps. */
  readonly temporaryWishlistId: string
}
/** What the shell reports of a session: a missing field means no change, an empty text that there is none. */
export type SessionNews = Credentials & { temporaryWishlistId?: string | null }

type State = {
  session: Session
  /** Whether the shell has reported anything yet. */
  isKnown: boolean
  /** The session as components see it, once its token is valid. */
  login: Login
}

const nobody: Session = { customerId: '', token: '', temporaryWishlistId: '' }
let store: StoreApi<State> | undefined
let updateCount = 0

/** The only place that holds customer and token. It follows the shell's logins, logouts and renewed tokens. */
export const sessionStore = () => (store ??= followShell())

function followShell() {
  const changeCustomer = (news?: SessionNews | null) =>
    hear({ ...news, customerId: news?.customerId ?? '', token: news?.token ?? '' })
  EventManager.addUserLoginListener(changeCustomer)
  EventManager.addUserLogoutListener(changeCustomer)
  EventManager.addListener('refreshToken', hear)
  EventManager.addListener('reloadWishlist', hear)
  return createStore<State>(() => ({ session: nobody, isKnown: false, login: loginOf(true, nobody) }))
}

/** The customer as far as known, for code that can't wait for the shell; an empty text for nobody. */
export const customerNow = () => sessionStore().getState().session.customerId
/** Their token, likewise. */
export const tokenNow = () => sessionStore().getState().session.token

/** Applies an event of the shell. Partial ones, such as a new token, are ignored until the session is known. */
export function hear(news?: SessionNews | null) {
  const { isKnown } = sessionStore().getState()
  if (!news || (!isKnown && typeof news.customerId !== 'string')) return
  updateCount++
  takeOver(news, true)
}

/** Applies the shell's answer, unless an event came in the meantime, which is newer. Gives the current session. */
export async function askShell(ask: () => Promise<SessionNews | undefined>, isRenewal = false) {
  const { getState } = sessionStore()
  const countBefore = updateCount
  const answer = await ask()
  if (countBefore === updateCount) takeOver(answer, isRenewal)
  return getState().session
}

/** Applies the session that the shell passed to a screen. It may be outdated, so it never replaces a known customer. */
export function openSession({ customerId, token, temporaryWishlistId }: SessionNews) {
  const { isKnown } = sessionStore().getState()
  const list = { temporaryWishlistId: temporaryWishlistId || undefined }
  takeOver(isKnown ? list : { customerId, token, ...list }, false)
}

/** Makes components wait until the token is renewed. The first time, they don't see the customer before that either. */
export const awaitRenewal = (isFirst: boolean) =>
  sessionStore().setState(({ session }) => ({ login: loginOf(true, isFirst ? nobody : session) }))

function takeOver(news: SessionNews | null | undefined, isNews: boolean) {
  const { session: before, isKnown, login } = sessionStore().getState()
  const told: Session = {
    customerId: news?.customerId ?? before.customerId,
    token: news?.token ?? before.token,
    temporaryWishlistId: news?.temporaryWishlistId ?? before.temporaryWishlistId,
  }
  const isSame = (Object.keys(told) as (keyof Session)[]).every((key) => told[key] === before[key])
  // A token from before the app started may have expired, so components wait for its renewal.
  const waiting = login.waiting && !isNews && Boolean(told.token)
  if (isSame && isKnown && waiting === login.waiting) return
  const session = isSame ? before : told
  sessionStore().setState({ session, isKnown: true, login: waiting ? login : loginOf(false, session) })
  const { customerId } = session
  if (customerId === before.customerId) return
  void (customerId ? bugsnagSetUser() : bugsnagClearUser())
  // A customer named by the first answer was already logged in when the app started, which is no change.
  if (isKnown || isNews) appEvents.emit('customerChanged', customerId)
}

/**
 * Passes the session to a feature's store, at once and on each change; then also the previous session, if it was known.
 * The listeners of `onCustomerChange` are called afterwards.
 */
export function mirrorSession(write: (session: Session, before?: Session) => void) {
  write(sessionStore().getState().session)
  const end = sessionStore().subscribe(({ session }, before) => {
    if (session !== before.session) write(session, before.isKnown ? before.session : undefined)
  })
  return { remove: end }
}
