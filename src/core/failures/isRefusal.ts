import { HttpError } from '../../platform/http'

/** Expired session, time-out and too many requests: the same request may succeed later. */
const later = [401, 408, 429]

/** Whether a back end has refused a request for good. After any other failure a retry may succeed. */
export function isRefusal(failure: unknown) {
  const status = (failure instanceof HttpError && failure.response?.status) || 0
  return status >= 400 && status < 500 && !later.includes(status)
}
