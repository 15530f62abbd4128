import { useStore } from 'zustand'
import type { Credentials } from '../shell'
import { getConnectionStore } from './ConnectionStore'
import { renewedCustomer } from './customer'
import type { Login } from './login'
import { awaitRenewal, hear, sessionStore } from './session'

const longestDelay = 60_000

/** The session for components. Renews the token when the app starts, and retries if that fails. */
export class LoginStore {
  private subscribed = false
  private failures = 0
  private latest = 0

  constructor(readonly connectionStore = getConnectionStore()) {
    awaitRenewal(true)
    void this.setupCredentials()
  }

  get waiting() {
    return this.login.waiting
  }
  get customerId() {
    return this.login.customerId
  }
  get token() {
    return this.login.token
  }
  get logged() {
    return this.login.logged
  }
  get credentials() {
    return this.login.credentials
  }
  private get login() {
    return sessionStore().getState().login
  }

  updateState = (credentials?: Credentials | null) =>
    hear({ customerId: credentials?.customerId ?? '', token: credentials?.token ?? '' })

  /** Reads the session and renews its token; calls `onRenewed` if somebody is logged in. */
  async setupCredentials(onRenewed?: () => void) {
    const mine = ++this.latest
    const customer = await renewedCustomer().catch(() => undefined)
    if (mine !== this.latest) return
    if (!customer) return this.tryAgainLater()
    this.failures = 0
    if (customer.token) onRenewed?.()
  }

  reloadCredentials() {
    awaitRenewal(false)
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

  /** Retries when the connection returns; while online also by itself, with exponential backoff. */
  private tryAgainLater() {
    this.subscribeToSetupCredencialsWhenConnected()
    if (!this.connectionStore.connected) return
    const failed = this.latest
    const delay = Math.min(1000 * 2 ** this.failures++, longestDelay)
    setTimeout(() => failed === this.latest && this.waiting && this.connectionChangeHandler(true), delay)
  }
}

let store: LoginStore | undefined

export const getLoginStore = () => (store ??= new LoginStore())

/** Selects a value of the session, and re-renders the component when it changes. */
export function useLogin<Value>(select: (login: Login) => Value) {
  getLoginStore()
  return useStore(sessionStore(), ({ login }) => select(login))
}
