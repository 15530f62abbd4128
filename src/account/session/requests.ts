import type { Query } from '../../platform/address'
import { send, type HttpRequest } from '../../platform/http'

/** What the account's back ends answer. */
export type Answer<Result> = { success?: boolean; result?: Result | null }

type Headers = Record<string, string>

/** Asks one of the account's back ends. Any status but 200 is a failure. */
export async function getService<Result>(
  signal: AbortSignal | undefined,
  url: string | undefined,
  query: Query,
  headers: Headers,
): Promise<Answer<Result>> {
  const request = { query, headers: { ...headers, 'Cache-Control': 'no-cache' }, signal }
  const { status, data } = await ask<Answer<Result>>('GET', url, request)
  if (status !== 200) throw new Error('Não foi possível completar a operação')
  return data
}

/** Sends something new to one of the account's back ends, and waits as long as it takes: who tries again could send it twice. */
export const postService = <Result>(
  signal: AbortSignal | undefined,
  url: string | undefined,
  body: unknown,
  query: Query,
  headers: Headers,
) =>
  ask<Answer<Result>>('POST', url, { body, query, headers, signal, timeout: 2 ** 31 - 1 }).then(
    ({ data }) => data,
  )

/** Changes something that one of the account's back ends keeps. */
export const putService = <Result>(
  signal: AbortSignal | undefined,
  url: string | undefined,
  body: unknown,
  query: Query,
  headers: Headers,
) => ask<Answer<Result>>('PUT', url, { body: body ?? {}, query, headers, signal }).then(({ data }) => data)

async function ask<Data>(
  method: HttpRequest['method'],
  url: string | undefined,
  request: Partial<HttpRequest>,
) {
  if (!url) throw new Error('Minha conta sem endereço do serviço')
  return send<Data>(url, { ...request, method, path: '' })
}

/** Whether an answer brought nothing to show. */
export const isBare = (result: object | null | undefined) => !result || !Object.keys(result).length

/** What an answer holds; one that says no is a failure. */
export function resultOf<Result>({ success, result }: Answer<Result>) {
  if (success !== true) throw new Error('Não foi possível completar a operação')
  return result
}
