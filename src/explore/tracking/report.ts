import { orElse } from '../../core/failures'

let last: Promise<unknown> = Promise.resolve()

/** Sends reports one at a time, so that they don't slow down the requests that the customer waits for. */
export const report = (label: string, send: () => Promise<unknown>) =>
  (last = last.then(() => orElse(label, undefined, send)))
