/** The ids of visitors' wishlists may be letters alone, and anyone who knows one can open the list. */
const visitorsLists = 'temporary-list'
const isVersion = (segment: string) => /^v\d+$/.test(segment)

/**
 * An address as logs may show it: without its query, and with "…" in place of whatever may name a customer, a postal
 * code or a cart, which is each part of the path that has a digit.
 */
export function withoutIds(address: string) {
  const [, host = '', path = ''] = /^([\w.+-]+:\/\/[^/?#]*)?([^?#]*)/.exec(address) ?? []
  const segments = path.split('/')
  const isId = (segment: string, place: number) =>
    (/\d/.test(segment) && !isVersion(segment)) || segments[place - 1] === visitorsLists
  return host + segments.map((segment, place) => (isId(segment, place) ? '…' : segment)).join('/')
}
