import { createStore, useStore } from 'zustand'
import { reachability } from '../../platform/reachability'
import { logFailure } from '../failures'

export type Connection = {
  /** Until the first answer about the connection. */
  waiting: boolean
  connected?: boolean
}
type Handler = (connected: boolean) => void

/** Whether the device is online. */
export class ConnectionStore {
  readonly state = createStore<Connection>(() => ({ waiting: true }))
  private handlers: Handler[] = []

  constructor() {
    reachability.onChange(this.handleConnectionChange)
    reachability
      .current()
      .then((connected) => this.waiting && this.handleConnectionChange(connected))
      .catch((failure) => logFailure('ConnectionStore error: ', failure))
  }

  get waiting() {
    return this.state.getState().waiting
  }
  get connected() {
    return this.state.getState().connected
  }

  handleConnectionChange = (connected: boolean) => {
    if (connected === this.connected) return
    this.state.setState({ waiting: false, connected })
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

/** What a component draws of the connection; it is drawn again when that changes. */
export const useConnection = <Value>(select: (connection: Connection) => Value) =>
  useStore(getConnectionStore().state, select)
