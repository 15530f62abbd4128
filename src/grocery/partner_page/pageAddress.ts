import { address, joinAddress, setQuery } from '../../platform/address'

/** The page of the partner's site that a screen is opened for. */
export type PageAsked = {
  /** A market's page. */
  storeSlug?: string
  /** A page by its path below the site. */
  path?: string
  /** A page by its whole address, wherever it lies. */
  url?: string
  /** Whether `url` came with a deep link, and is a page of the site. */
  deeplink?: unknown
}

/** A page's path below the site. */
export function pathOf({ storeSlug, path = '', url = '', deeplink }: PageAsked) {
  if (deeplink) return /^(?:https?:\/\/)?[^/]+\/(.*)/s.exec(url)?.[1] ?? url
  return storeSlug ? address`produtos/${storeSlug}/` : path
}

/** Where a page lies, for the customer who has the token. Whole addresses stay as they are: the token isn't theirs. */
export const pageAddress = (asked: PageAsked, site: string, apiToken: string) =>
  asked.url ??
  setQuery(joinAddress(site, pathOf(asked)), {
    v: '1.1',
    ...(apiToken && { api_token: apiToken, menu_disabled: true }),
  })

export type SiteLink = { path?: string | null; query?: string | null }

/** Where a link leads below the site, for the customer who has the token. It can't lead out of the site. */
export function linkedAddress({ path, query }: SiteLink, site: string, apiToken: string) {
  const inside = (path || '/mercados').replace(/(^|[/\\])(?:\.|%2e){1,2}(?=[/\\?#]|$)/gi, '$1')
  const asked = query ? `${inside.includes('?') ? '&' : '?'}${query}` : ''
  return setQuery(joinAddress(site, inside + asked), { api_token: apiToken, v: '1.2' })
}
