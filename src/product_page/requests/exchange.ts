import { HttpClient } from '../../core/api'
import { withoutIds } from '../../core/failures'
import { HttpError, type HttpRequest, type HttpResponse } from '../../platform/http'

export type Exchange = Omit<HttpRequest, 'path' | 'query' | 'signal'>

/** Thrown when a back end answers with an error status; holds the answer. */
export class FetchError extends HttpError {
  readonly url
  readonly status
  readonly statusText
  readonly headers
  readonly body

  constructor(
    url: string,
    request: HttpError['request'],
    readonly originalResponse: HttpResponse,
  ) {
    const { status, statusText, headers } = originalResponse
    super(`fetchJSON: ${statusText} - ${withoutIds(url)}`, request, originalResponse)
    this.url = url.replace(/[?#].*/s, '')
    this.status = status
    this.statusText = statusText
    this.headers = headers
    this.body = bodyOf(originalResponse)
  }
}

/** Whether a back end rejected the request itself. Other failures may be temporary, and are worth a retry. */
export const isRefused = (failure: unknown) =>
  failure instanceof FetchError && failure.status < 500 && ![408, 429].includes(failure.status)

/** Sends a request and reads its answer. */
export async function exchange<Body>(url: string, request: Exchange) {
  const { response, failure } = await answerOf(url, request)
  trace(url, response)
  if (failure) throw response.status < 400 ? failure : new FetchError(url, failure.request, response)
  return { response, headers: response.headers, body: bodyOf(response) as Body }
}

/** The response, with the failure if there was one. Throws when no response came. */
async function answerOf(url: string, { timeout = 3000, ...request }: Exchange) {
  try {
    return { response: await new HttpClient(url, { timeout }).request({ ...request, path: '' }) }
  } catch (failure) {
    const response = failure instanceof HttpError && failure.response
    if (!response) throw failure
    return { response, failure }
  }
}

const isJson = ({ headers }: HttpResponse) => /application\/.*json/.test(headers['content-type'] ?? '')

/** The content type decides whether an answer is read as JSON or as text. */
const bodyOf = (response: HttpResponse) => (isJson(response) ? response.data : response.text)

/** Logs a response for developers. */
function trace(url: string, { status }: HttpResponse) {
  // oxlint-disable-next-line no-console -- no warning, just the course of things
  console.log(`[${new Date().toLocaleTimeString()}] ${status} ${withoutIds(url)}`)
}
