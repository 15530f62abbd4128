import { readRecord } from '../../core/answers'
import { HttpClient, type RequestSettings } from '../../core/api'
import type { Query } from '../../platform/address'

/** What the account's back ends answer. */
export type Answer<Result> = { success?: boolean; result?: Result | null }

type Headers = Record<string, string>

/** Asks one of the account's back ends, and reads what it says. Any status but 200 is a failure. */
export async function getService<Read>(
  signal: AbortSignal | undefined,
  url: string | undefined,
  query: Query,
  headers: Headers,
  read: (data: unknown) => Read,
) {
  const client = clientAt(url, { headers: { ...headers, 'Cache-Control': 'no-cache' }, signal })
  const { status, data } = await client.get('', query)
  if (status !== 200) throw new Error('Não foi possível completar a operação')
  return read(data)
}

/** Reads the usual answer, whose result is read as given. */
export const answerOf =
  <Result>(readResult: (result: unknown) => Result | undefined) =>
  (data: unknown): Answer<Result> => {
    const { success, result } = readRecord(data)
    const says = success === undefined ? undefined : Boolean(success) && success !== 'false'
    return { success: says, result: readResult(result) }
  }

/** For the list that an answer is about: what came in its place is no empty one. */
export const wholeList =
  <Item>(read: (value: unknown) => Item[]) =>
  (value: unknown) =>
    Array.isArray(value) ? read(value) : undefined

/** Sends something new to one of the account's back ends. Without an answer it may have been taken all the same. */
export async function postService(
  signal: AbortSignal | undefined,
  url: string | undefined,
  body: unknown,
  query: Query,
  headers: Headers,
) {
  const client = clientAt(url, { headers, signal })
  return readAnswer((await client.post('', body, query)).data)
}

/** Changes something that one of the account's back ends keeps. */
export async function putService(
  signal: AbortSignal | undefined,
  url: string | undefined,
  body: unknown,
  query: Query,
  headers: Headers,
) {
  const client = clientAt(url, { headers, signal })
  return readAnswer((await client.put('', body ?? {}, query)).data)
}

const readAnswer = answerOf((result) => result)

function clientAt(url: string | undefined, settings: RequestSettings) {
  if (!url) throw new Error('Minha conta sem endereço do serviço')
  return new HttpClient(url, settings)
}

/** Whether an answer brought nothing to show. */
export const isBare = (result: object | null | undefined) => !result || !Object.keys(result).length

/** What an answer holds; one that says no is a failure. */
export function resultOf<Result>({ success, result }: Answer<Result>) {
  if (success !== true) throw new Error('Não foi possível completar a operação')
  return result
}
