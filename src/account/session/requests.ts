import { readRecord } from '../../core/answers'
import { HttpClient, type RequestSettings } from '../../core/api'
import type { Query } from '../../platform/address'

/** An answer of the account's back ends. */
export type Answer<Result> = { success?: boolean; result?: Result | null }

type Headers = Record<string, string>

/** Loads and reads data of one of the account's back ends. Any status but 200 is a failure. */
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

/** Makes a reader for the usual answer, from the reader of its result. */
export const answerOf =
  <Result>(readResult: (result: unknown) => Result | undefined) =>
  (data: unknown): Answer<Result> => {
    const { success, result } = readRecord(data)
    const says = success === undefined ? undefined : Boolean(success) && success !== 'false'
    return { success: says, result: readResult(result) }
  }

/** Makes a list's reader give undefined, not an empty list, for anything but a list. */
export const wholeList =
  <Item>(read: (value: unknown) => Item[]) =>
  (value: unknown) =>
    Array.isArray(value) ? read(value) : undefined

/** Creates something at one of the account's back ends. If no answer comes, it may have been accepted all the same. */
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

/** Changes something at one of the account's back ends. */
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

/** Whether an answer contains nothing to show. */
export const isBare = (result: object | null | undefined) => !result || !Object.keys(result).length

/** The result of an answer. Throws if the answer reports no success. */
export function resultOf<Result>({ success, result }: Answer<Result>) {
  if (success !== true) throw new Error('Não foi possível completar a operação')
  return result
}
