export type Query = Record<string, unknown>

/** An outside value made safe for an address; "," and ":" stay readable, as the back ends expect them. */
export function encodeValue(value: unknown) {
  const text = typeof value === 'object' ? JSON.stringify(value) : String(value)
  return encodeURIComponent(text).replaceAll('%2C', ',').replaceAll('%3A', ':')
}

/** A path whose inserted values each stay one segment: address`/customer/${id}/orders`. */
export function address(texts: TemplateStringsArray, ...values: unknown[]) {
  return texts.map((text, index) => (index ? segmentOf(values[index - 1]) : '') + text).join('')
}

/** "." and ".." would lead elsewhere, also encoded once: encoded twice they name what no back end has. */
function segmentOf(value: unknown) {
  const segment = encodeValue(value)
  return /^\.\.?$/.test(segment) ? segment.replaceAll('.', '%252E') : segment
}

/** Text that may have come encoded, readable again; what was never encoded stays as it is, also a single "%". */
export function decodeText(text: string, decode = decodeURIComponent) {
  try {
    return decode(text.replace(/%(?![0-9a-f]{2})/gi, '%25'))
  } catch {
    return text
  }
}

/** A name or value out of a query, where "+" stands for a blank. */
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

/** What follows a site's own address, without the query; nothing for an address that lies elsewhere. */
export function pathBelow(site: string, address: string) {
  const base = site.replace(/\/+$/, '')
  const [place = ''] = address.split(/[?#]/)
  return place === base || place.startsWith(`${base}/`) ? place.slice(base.length) : undefined
}
