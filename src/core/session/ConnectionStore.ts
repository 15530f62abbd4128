import { createStore, useStore } from 'zustand'
import { reachability } from '../../platform/reachability'
import { logFailure } from '../failures'

type Handler = (connected: boolean) => void

/** Whether the device is online. */
export class ConnectionStore {
  readonly state = createStore<{ connected?: boolean }>(() => ({}))
  private handlers: Handler[] = []

  constructor() {
    reachability.onChange(this.handleConnectionChange)
    reachability
      .current()
      .then((connected) => this.waiting && this.handleConnectionChange(connected))
      .catch((failure) => logFailure('ConnectionStore error: ', failure))
  }

  /** Undefined until the first answer about the connection. */
  get connected() {
    return this.state.getState().connected
  }
  get waiting() {
    return this.connected === undefined
  }

  handleConnectionChange = (connected: boolean) => {
    if (connected === this.connected) return
    this.state.setState({ connected })
    this.publish(connected)
  }

  subscribe(handler: Handler) {
    this.handlers = [...this.handlers, handler]
  }

  unsubscribe(handler: Handler) {
    const position = this.handlers.indexOf(handler)
    if (position < 0) console.warn('ConnectionStore.unsubscribe: handler não registrado')
    else this.handlers = this.handlers.filter((_, index) => index !== position)
  }

  publish(connected: boolean) {
    for (const handler of this.handlers) {
      try {
        handler(connected)
      } catch (failure) {
        logFailure('ConnectionStore.publish error: ', failure)
      }
    }
  }
}

let store: ConnectionStore | undefined

export const getConnectionStore = () => (store ??= new ConnectionStore())

/** Whether the device is online, undefined until that is known. Re-renders the component when it changes. */
export const useConnected = () => useStore(getConnectionStore().state, ({ connected }) => connected)
