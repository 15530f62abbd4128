import { orElse } from '../../core/failures'

let last: Promise<unknown> = Promise.resolve()

/** Sends a report once those before it are through, so that they never hold up what the customer waits for. */
export const report = (label: string, send: () => Promise<unknown>) =>
  (last = last.then(() => orElse(label, undefined, send)))
