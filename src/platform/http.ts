import { joinAddress, withQuery, type Query } from './address'
import { withoutHoles } from './withoutHoles'

export type HttpRequest = {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE'
  path: string
  query?: Query
  body?: unknown
  /** An undefined value removes a default header. */
  headers?: Record<string, string | undefined>
  timeout?: number
  signal?: AbortSignal
}
export type HttpResponse<Data = unknown> = {
  status: number
  statusText: string
  data: Data
  text: string
  headers: Record<string, string>
}

/** A request without a usable answer. `response` is there when the server replied. */
export class HttpError extends Error {
  override readonly name = 'HttpError'
  constructor(
    message: string,
    readonly request: { method: string; path: string },
    readonly response?: HttpResponse,
  ) {
    super(message)
  }
}

const late = 'Sem resposta a tempo'
/** Whether the request timed out: the back end may have carried it out all the same. */
export const isLate = (failure: unknown) => failure instanceof HttpError && failure.message === late

/**
 * Sends one request. It fails on a status outside 200 to 299, on a garbled answer, on a timeout, and on a page of markup
 * that nobody asked for. Null values are removed from the answer.
 */
export async function send<Data>(base: string, request: HttpRequest): Promise<HttpResponse<Data>> {
  const { method, path, query = {}, body, headers, timeout = 30000, signal } = request
  const asked = { method, path: pathOnly(path) || pathOnly(base) }
  const abort = new AbortController()
  const cancel = () => abort.abort()
  const timer = setTimeout(cancel, timeout)
  if (signal?.aborted) cancel()
  signal?.addEventListener('abort', cancel)
  try {
    const answer = await fetch(withQuery(joinAddress(base, path), query), {
      method,
      headers: known({ Accept: 'application/json', ...jsonType(body), ...headers }),
      body: toBody(body),
      signal: abort.signal,
    })
    const response = read<Data>(answer, await answer.text(), /html/.test(headers?.Accept ?? ''))
    if (!answer.ok) throw new HttpError(`HTTP ${answer.status}`, asked, response)
    if (response.data === undefined) throw new HttpError('Resposta ilegível', asked, response)
    return response as HttpResponse<Data>
  } catch (error) {
    if (error instanceof HttpError) throw error
    throw new HttpError(abort.signal.aborted ? late : 'Sem conexão', asked)
  } finally {
    clearTimeout(timer)
    signal?.removeEventListener('abort', cancel)
  }
}

const pathOnly = (address: string) => address.replace(/^\w+:\/\/[^/]*/, '').replace(/[?#].*/s, '')
const isReady = (body: unknown): body is string | FormData =>
  typeof body === 'string' || body instanceof FormData
const toBody = (body: unknown) => (body === undefined || isReady(body) ? body : JSON.stringify(body))
const known = (headers: Record<string, string | undefined>) =>
  Object.fromEntries(Object.entries(headers).filter(([, value]) => value !== undefined)) as Record<
    string,
    string
  >
const jsonType = (body: unknown): Record<string, string> =>
  body === undefined || body instanceof FormData ? {} : { 'Content-Type': 'application/json' }

/** The answer with its JSON parsed; `data` is undefined when it should be JSON and isn't. */
function read<Data>(answer: Response, text: string, mayBePage: boolean): HttpResponse<Data | undefined> {
  const headers: Record<string, string> = {}
  answer.headers.forEach((value, name) => (headers[name.toLowerCase()] = value))
  return {
    status: answer.status,
    statusText: answer.statusText,
    data: (mayBePage ? text : parse(text, headers['content-type'])) as Data | undefined,
    text,
    headers,
  }
}

/** Maintenance pages come with a good status, and not always with the type of a page. */
const isMarkup = (text: string, type: string) => /html/.test(type) || /^\s*<(!doctype|html)\b/i.test(text)

/** Null says as much as an empty answer, and is read as one. */
function parse(text: string, type = ''): unknown {
  if (!text) return ''
  try {
    const answer = JSON.parse(text) as unknown
    return text.includes('null') ? (withoutHoles(answer) ?? '') : answer
  } catch {
    return /json/.test(type) || isMarkup(text, type) ? undefined : text
  }
}
