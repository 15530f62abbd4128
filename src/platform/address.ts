export type Query = Record<string, unknown>

/** Encodes an outside value for an address; "," and ":" stay readable, as the back ends expect them. */
export function encodeValue(value: unknown) {
  const text = typeof value === 'object' ? JSON.stringify(value) : String(value)
  return encodeURIComponent(text).replaceAll('%2C', ',').replaceAll('%3A', ':')
}

/** A path in which each inserted value stays one segment: address`/customer/${id}/orders`. */
export function address(texts: TemplateStringsArray, ...values: unknown[]) {
  return texts.map((text, index) => (index ? segmentOf(values[index - 1]) : '') + text).join('')
}

/**
 * "." and ".." would lead to another path, even when encoded once. Encoded twice they are plain names, which no back end
 * has.
 */
function segmentOf(value: unknown) {
  const segment = encodeValue(value)
  return /^\.\.?$/.test(segment) ? segment.replaceAll('.', '%252E') : segment
}

/** Decodes text that may or may not be encoded; a "%" that encodes nothing stays. */
export function decodeText(text: string, decode = decodeURIComponent) {
  try {
    return decode(text.replace(/%(?![0-9a-f]{2})/gi, '%25'))
  } catch {
    return text
  }
}

/** Decodes a name or value of a query, where "+" stands for a space. */
export const decodeValue = (text: string) => decodeText(text.replaceAll('+', ' '))

/** Query text of a record. Records and lists travel as JSON; absent and null values stay out. */
export const queryText = (query: Query) => parametersText(Object.entries(query))

/** Query text of parameters in their order, of which several may have one name. */
export const parametersText = (parameters: readonly (readonly [name: string, value: unknown])[]) =>
  parameters
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeValue(name)}=${encodeValue(value)}`)
    .join('&')

/** The parameters of an address, decoded and in their order. */
export const readQuery = (address: string) =>
  split(address)
    .query.split('&')
    .filter(Boolean)
    .map((parameter): [name: string, value: string] => {
      const [name = '', ...value] = parameter.split('=')
      return [decodeValue(name), decodeValue(value.join('='))]
    })

/** The address with these parameters: each replaces those of its name, and the others stay. */
export function setQuery(address: string, query: Query) {
  const { start, fragment } = split(address)
  const others = readQuery(address).filter(([name]) => !Object.hasOwn(query, name))
  const text = parametersText([...others, ...Object.entries(query)])
  return `${start}${text && '?'}${text}${fragment}`
}

function split(address: string) {
  const [, start = '', query = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(address) ?? []
  return { start, query, fragment }
}

export function withQuery(address: string, query: Query) {
  const text = queryText(query)
  return text ? `${address}${address.includes('?') ? '&' : '?'}${text}` : address
}

/** A base address and a path with exactly one "/" between them; an empty path adds none. */
export function joinAddress(base: string, path: string) {
  return path && !path.startsWith('?')
    ? `${base.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`
    : base + path
}

/** The path of an address below a site's own address, without the query; undefined for an address elsewhere. */
export function pathBelow(site: string, address: string) {
  const base = site.replace(/\/+$/, '')
  const [place = ''] = address.split(/[?#]/)
  return place === base || place.startsWith(`${base}/`) ? place.slice(base.length) : undefined
}
