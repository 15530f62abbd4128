import { describeFailure, logFailure, withoutIds } from '../../core/failures'
import { leaveBreadcrumb } from '../../core/links'

/** Leaves a breadcrumb for crash reports. Ids are removed from its address, which may name an order or a photo. */
export const bugsNag = (message: string, { url, ...details }: Record<string, unknown>) =>
  leaveBreadcrumb(message, {
    type: 'log',
    ...details,
    ...(typeof url === 'string' && { url: withoutIds(url) }),
  })

/** Logs a failed step, and leaves a breadcrumb without personal data. */
export function noteFailure(message: string, step: string, failure: unknown) {
  logFailure(`${message} ${step}`, failure)
  bugsNag(message, { function: step, error: describeFailure(failure) })
}
