import { HttpError, type HttpResponse } from '../../platform/http'
import { asError, type Missing } from './missing'

/** The back end's reply to a failed request. If none came, the failure itself, which has no status. */
export const replyOf = (failure: unknown): HttpResponse | Missing<HttpResponse, Error> =>
  failure instanceof HttpError && failure.response ? failure.response : asError(failure)
