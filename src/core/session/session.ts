import { createStore, type StoreApi } from 'zustand/vanilla'
import { bugsnagClearUser, bugsnagSetUser } from '../crash'
import { appEvents } from '../events'
import { EventManager, type Credentials } from '../shell'
import { loginOf, type Login } from './login'

/** Whose session it is: empty texts for nobody. */
export type Session = {
  readonly customerId: string
  readonly token: string
  /** The list of what a visitor saves, which the shell keeps. */
  readonly temporaryWishlistId: string
}
/** What the shell says of a session: an absent value says nothing, an empty one that there is none. */
export type SessionNews = Credentials & { temporaryWishlistId?: string | null }

type State = {
  session: Session
  /** Whether the shell has said anything yet. */
  isKnown: boolean
  /** The same for components to draw, as soon as its token is good. */
  login: Login
}

const nobody: Session = { customerId: '', token: '', temporaryWishlistId: '' }
let store: StoreApi<State> | undefined
let newsHeard = 0

/** The one place that holds customer and token. It hears of each login, logout and renewed token. */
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

/** Whose session it is as far as is known, for what can't wait for the shell; an empty text for nobody. */
export const customerNow = () => sessionStore().getState().session.customerId

/** Takes over what the shell tells by itself. Until it has answered who is logged in, a part of that says too little. */
export function hear(news?: SessionNews | null) {
  const { isKnown } = sessionStore().getState()
  if (!news || (!isKnown && typeof news.customerId !== 'string')) return
  newsHeard++
  takeOver(news, true)
}

/** Takes over what the shell answers, unless news came before the answer. Gives the session as it is then. */
export async function askShell(ask: () => Promise<SessionNews | undefined>, isRenewal = false) {
  const { getState } = sessionStore()
  const heard = newsHeard
  const answer = await ask()
  if (heard === newsHeard) takeOver(answer, isRenewal)
  return getState().session
}

/** What the shell handed a screen as it opened it. Whose session it is may have changed since then. */
export function openSession({ customerId, token, temporaryWishlistId }: SessionNews) {
  const { isKnown } = sessionStore().getState()
  const list = { temporaryWishlistId: temporaryWishlistId || undefined }
  takeOver(isKnown ? list : { customerId, token, ...list }, false)
}

/** The token is about to be renewed: until then components wait, at first without knowing anybody. */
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
  // A token that was there before the app may have run out.
  const waiting = login.waiting && !isNews && Boolean(told.token)
  if (isSame && isKnown && waiting === login.waiting) return
  const session = isSame ? before : told
  sessionStore().setState({ session, isKnown: true, login: waiting ? login : loginOf(false, session) })
  const { customerId } = session
  if (customerId === before.customerId) return
  void (customerId ? bugsnagSetUser() : bugsnagClearUser())
  // Whom the first answer names was logged in before the app started.
  if (isKnown || isNews) appEvents.emit('customerChanged', customerId)
}

/**
 * Hands a feature's store the session, at once and whenever it changes. Then the one before comes along, unless nobody
 * knew it. `onCustomerChange` tells of another customer after that.
 */
export function mirrorSession(write: (session: Session, before?: Session) => void) {
  write(sessionStore().getState().session)
  const end = sessionStore().subscribe(({ session }, before) => {
    if (session !== before.session) write(session, before.isKnown ? before.session : undefined)
  })
  return { remove: end }
}
