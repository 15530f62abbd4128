import { describeFailure, logFailure, withoutIds } from '../../core/failures'
import { leaveBreadcrumb } from '../../core/links'

/** Notes a step of an account screen for crash reports; an address there may name an order, or a customer's photo. */
export const bugsNag = (message: string, { url, ...details }: Record<string, unknown>) =>
  leaveBreadcrumb(message, {
    type: 'log',
    ...details,
    ...(typeof url === 'string' && { url: withoutIds(url) }),
  })

/** Logs what went wrong in a step, and notes it without anything personal. */
export function noteFailure(message: string, step: string, failure: unknown) {
  logFailure(`${message} ${step}`, failure)
  bugsNag(message, { function: step, error: describeFailure(failure) })
}
