import { HttpError, type HttpResponse } from '../../platform/http'

/** The back end's reply to a failed request; the failure itself, which has no status, when none came. */
export const replyOf = (failure: unknown) =>
  (failure instanceof HttpError && failure.response ? failure.response : failure) as Partial<HttpResponse>
