import { HttpError } from '../../platform/http'

/** What a back end says of the session, its own haste or its load; the question itself stays open. */
const later = [401, 408, 429]

/** Whether a back end has said no to what it was asked. What it couldn't answer may work later. */
export function isRefusal(failure: unknown) {
  const status = (failure instanceof HttpError && failure.response?.status) || 0
  return status >= 400 && status < 500 && !later.includes(status)
}
