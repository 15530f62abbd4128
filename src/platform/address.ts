export type Query = Record<string, unknown>

/** An outside value made safe for an address; "," and ":" stay readable, as the back ends expect them. */
export function encodeValue(value: unknown) {
  const text = typeof value === 'object' ? JSON.stringify(value) : String(value)
  return encodeURIComponent(text).replaceAll('%2C', ',').replaceAll('%3A', ':')
}

/** A path whose inserted values each stay one segment: address`/customer/${id}/orders`. */
export function address(texts: TemplateStringsArray, ...values: unknown[]) {
  return texts.map((text, index) => (index ? encodeValue(values[index - 1]) : '') + text).join('')
}

/** Query text of a record. Records and lists travel as JSON; absent and null values stay out. */
export function queryText(query: Query) {
  return Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeValue(name)}=${encodeValue(value)}`)
    .join('&')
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
