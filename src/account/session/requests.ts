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
