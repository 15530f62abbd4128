import { HttpError, type HttpResponse } from '../../platform/http'
import { asError, type Missing } from './missing'

/** The back end's reply to a failed request; the failure itself, which has no status, when none came. */
export const replyOf = (failure: unknown): HttpResponse | Missing<HttpResponse, Error> =>
  failure instanceof HttpError && failure.response ? failure.response : asError(failure)
