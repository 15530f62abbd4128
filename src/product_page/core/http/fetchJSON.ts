import { HttpError, send, type HttpResponse } from '../../../platform/http'

type Options = { headers?: Record<string, string>; timeout?: number }

/** A back end's refusal, with what it answered. */
export class FetchError extends HttpError {
  readonly status
  readonly statusText
  readonly headers
  readonly body

  constructor(
    readonly url: string,
    request: HttpError['request'],
    readonly originalResponse: HttpResponse,
  ) {
    const { status, statusText, headers } = originalResponse
    super(`fetchJSON: ${statusText} - ${url}`, request, originalResponse)
    this.status = status
    this.statusText = statusText
    this.headers = headers
    this.body = bodyOf(originalResponse)
  }
}

/** Reads what a back end answers at an address; an answer of another type than JSON comes as text. */
export async function fetchJSON<Body>(url: string, { headers, timeout = 3000 }: Options = {}) {
  try {
    const response = await send<Body>(url, { method: 'GET', path: '', headers, timeout })
    return { response, headers: response.headers, body: bodyOf(response) as Body }
  } catch (failure) {
    const { request, response } = failure instanceof HttpError ? failure : {}
    throw request && response && response.status >= 400 ? new FetchError(url, request, response) : failure
  }
}

const bodyOf = ({ headers, data, text }: HttpResponse) =>
  /application\/.*json/.test(headers['content-type'] ?? '') ? data : text
