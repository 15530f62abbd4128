import type { Query } from '../../platform/address'
import { send } from '../../platform/http'

/** What the account's back ends answer. */
export type Answer<Result> = { success?: boolean; result?: Result | null }

/** Asks one of the account's back ends. Any status but 200 is a failure. */
export async function getService<Result>(
  signal: AbortSignal | undefined,
  url: string | undefined,
  query: Query,
  headers: Record<string, string>,
): Promise<Answer<Result>> {
  if (!url) throw new Error('Minha conta sem endereço do serviço')
  const { status, data } = await send<Answer<Result>>(url, {
    method: 'GET',
    path: '',
    query,
    headers: { ...headers, 'Cache-Control': 'no-cache' },
    signal,
  })
  if (status !== 200) throw new Error('Não foi possível completar a operação')
  return data
}

/** Sends a record to one of the account's back ends. It waits as long as the answer takes: asking again could send it twice. */
export async function postService<Result>(
  signal: AbortSignal | undefined,
  url: string | undefined,
  body: unknown,
  query: Query,
  headers: Record<string, string>,
): Promise<Answer<Result>> {
  if (!url) throw new Error('Minha conta sem endereço do serviço')
  const timeout = 2 ** 31 - 1
  const { data } = await send<Answer<Result>>(url, {
    method: 'POST',
    path: '',
    body,
    query,
    headers,
    timeout,
    signal,
  })
  return data
}

/** What an answer holds; one that says no is a failure. */
export function resultOf<Result>({ success, result }: Answer<Result>) {
  if (success !== true) throw new Error('Não foi possível completar a operação')
  return result
}
