import { createStore, useStore } from 'zustand'
import { AppContext, EventManager, type Credentials } from '../shell'
import { getConnectionStore } from './ConnectionStore'
import { loginOf, type Login } from './login'

const longestDelay = 60_000

/** The customer's session: read from the shell at first, then kept up by its login and logout events. */
export class LoginStore {
  readonly state = createStore<Login>(() => loginOf(true))
  private subscribed = false
  private failures = 0
  /** Counts set-ups and session events: an answer to an older set-up is dropped. */
  private latest = 0

  constructor(readonly connectionStore = getConnectionStore()) {
    void this.setupCredentials()
    EventManager.addUserLoginListener((credentials) => this.updateState(credentials))
    EventManager.addUserLogoutListener((credentials) => this.updateState(credentials))
  }

  get waiting() {
    return this.state.getState().waiting
  }
  get customerId() {
    return this.state.getState().customerId
  }
  get token() {
    return this.state.getState().token
  }
  get logged() {
    return this.state.getState().logged
  }
  get credentials() {
    return this.state.getState().credentials
  }

  updateState(credentials?: Credentials | null) {
    this.latest++
    this.failures = 0
    const next = loginOf(false, credentials)
    const changed = next.customerId !== this.customerId || next.token !== this.token
    if (changed || this.waiting) this.state.setState(next)
  }

  /** Reads the session and renews its token; tells `onRenewed` when somebody is logged in. */
  async setupCredentials(onRenewed?: () => void) {
    const mine = ++this.latest
    const credentials = await renewedCredentials().catch(() => null)
    if (mine !== this.latest) return
    if (!credentials) return this.tryAgainLater()
    this.updateState(credentials)
    if (credentials.token) onRenewed?.()
  }

  reloadCredentials() {
    this.state.setState(loginOf(true, this.credentials))
    return this.setupCredentials()
  }

  connectionChangeHandler = (connected: boolean) => {
    if (!connected) return
    void this.setupCredentials(() => {
      this.connectionStore.unsubscribe(this.connectionChangeHandler)
      this.subscribed = false
    })
  }

  subscribeToSetupCredencialsWhenConnected() {
    if (this.subscribed) return
    this.subscribed = true
    this.connectionStore.subscribe(this.connectionChangeHandler)
  }

  /** Waits for the connection to return; where it was never lost, tries again by itself, ever more seldom. */
  private tryAgainLater() {
    this.subscribeToSetupCredencialsWhenConnected()
    if (!this.connectionStore.connected) return
    const failed = this.latest
    const delay = Math.min(1000 * 2 ** this.failures++, longestDelay)
    setTimeout(() => failed === this.latest && this.connectionChangeHandler(true), delay)
  }
}

async function renewedCredentials(): Promise<Credentials> {
  const credentials = await AppContext.getCredentials()
  return credentials?.token ? { ...credentials, token: await AppContext.getToken(true) } : {}
}

let store: LoginStore | undefined

export const getLoginStore = () => (store ??= new LoginStore())

/** What a component draws of the session; it is drawn again when that changes. */
export const useLogin = <Value>(select: (login: Login) => Value) => useStore(getLoginStore().state, select)
