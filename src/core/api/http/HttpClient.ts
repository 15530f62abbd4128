import type { Query } from '../../../platform/address'
import { send, type HttpRequest, type HttpResponse } from '../../../platform/http'

export type RequestSettings = Pick<HttpRequest, 'timeout' | 'headers' | 'signal'>
/** Something done to each request before it is sent. */
type RequestStep = (request: HttpRequest) => HttpRequest | Promise<HttpRequest>

/** Sends requests to one base address, with no other headers and parameters than it is given. */
export class HttpClient {
  readonly steps: RequestStep[] = []
  /** Called with each successful answer, which they must not change. */
  readonly watchers: ((answer: HttpResponse) => void)[] = []

  constructor(
    readonly baseURL: string,
    private readonly settings: RequestSettings = {},
  ) {}

  get<Data = unknown>(path: string, query?: Query) {
    return this.request<Data>({ method: 'GET', path, query })
  }
  post<Data = unknown>(path: string, body?: unknown, query?: Query) {
    return this.request<Data>({ method: 'POST', path, body, query })
  }
  put<Data = unknown>(path: string, body?: unknown, query?: Query) {
    return this.request<Data>({ method: 'PUT', path, body, query })
  }
  delete<Data = unknown>(path: string, query?: Query) {
    return this.request<Data>({ method: 'DELETE', path, query })
  }

  async request<Data>(asked: HttpRequest): Promise<HttpResponse<Data>> {
    let request: HttpRequest = { ...this.settings, ...asked }
    for (const step of this.steps) request = await step(request)
    const answer = await send<Data>(this.baseURL, request)
    for (const watch of this.watchers) watch(answer)
    return answer
  }
}
