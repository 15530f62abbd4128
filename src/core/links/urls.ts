import { decodeText, decodeValue, readQuery, setQuery, type Query } from '../../platform/address'

type Absent = null | undefined
type ParsedURL = Partial<Record<'scheme' | 'host' | 'path' | 'query' | 'fragment', string>>

/** The link with a parameter set; nothing where the link, the name or the value is empty. */
export const addQueryParam = (url: string | Absent, name: string, value: unknown) =>
  url && name && value ? setQuery(url, { [name]: value }) : ''

/** The link with parameters given as "name=value"; a text of another form is skipped. */
export function addQueryParamsArray(url: string | Absent, parameters: readonly string[] | Absent) {
  const pairs = parameters?.map((parameter) => parameter.split('=').map(decodeValue))
  return addQueryParams(url, pairs && Object.fromEntries(pairs.filter(({ length }) => length === 2)))
}

export const addQueryParams = (url: string | Absent, parameters: Query | Absent) =>
  url && parameters ? setQuery(url, parameters) : ''

export function parseURL(url: string | Absent): ParsedURL {
  if (!url) return {}
  const parts = /^(?:([^:/?#]+):)?(?:\/\/([^/?#]*))?([^?#]*)(?:\?([^#]*))?(?:#(.*))?$/s.exec(url) ?? []
  const [, scheme, host, path, query, fragment] = parts
  return { scheme, host, path, query, fragment }
}

export const getQueryParams = (url: string | Absent): Partial<Record<string, string>> =>
  Object.fromEntries(readQuery(url ?? ''))

export const getQueryParamValue = (url: string | Absent, name: string | Absent) =>
  url && name ? new Map(readQuery(url)).get(name) : ''

export const isURL = (value: unknown): value is string =>
  typeof value === 'string' && /^.+:\/\/./s.test(value)

/** Query text in which each "name=value" stands once; one name may still have several values. */
export const removeDuplicatedParams = (query: string) => [...new Set(query.split('&'))].join('&')

/** What marks the links of a typed search. */
export const SEARCH_PARAM = 'sourcetype=search'
export const isSearchURL = (url: string | Absent) => Boolean(url?.includes(SEARCH_PARAM))

/** URI-decodes a text that customers may have typed: a "%" that encodes nothing stays. */
export const decodeURI_safe = (text: string) => decodeText(text, decodeURI)
