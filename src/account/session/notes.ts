import { describeFailure, logFailure } from '../../core/failures'
import { leaveBreadcrumb } from '../../core/links'

/** Notes a step of an account screen for crash reports. */
export const bugsNag = (message: string, details: Record<string, unknown>) =>
  leaveBreadcrumb(message, { type: 'log', ...details })

/** Logs what went wrong in a step, and notes it without anything personal. */
export function noteFailure(message: string, step: string, failure: unknown) {
  logFailure(`${message} ${step}`, failure)
  bugsNag(message, { function: step, error: describeFailure(failure) })
}
