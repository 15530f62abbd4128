import { decodeText, pathBelow } from '../../platform/address'

/** What becomes of a link: its page shows, or the app does something of its own. */
type PageMove = { kind: 'show' | 'leave' | 'logOut' } | { kind: 'market'; storeSlug: string }

type Site = { BASE_URL: string; ownMarkets: string }

/** The site's market lists. The app has its own, so links to them leave the page. */
const leaving = ['', '/mercados', '/mercados/localizando']

/** Where a link on one of the partner's pages leads. `path` is that of the page that was opened. */
export function moveTo(link: string, path: string, { BASE_URL, ownMarkets }: Site): PageMove {
  const below = pathBelow(BASE_URL, link)?.replace(/\/+$/, '')
  if (below === '/logout') return { kind: 'logOut' }
  const isForStaff = withoutQuery(link).includes('/admin/')
  const isMarketList = pathBelow(ownMarkets, link) === '' || (below !== undefined && leaving.includes(below))
  if (isForStaff || isMarketList) return { kind: 'leave' }
  const market = /^\/produtos\/([^/]+)/.exec(below ?? '')?.[1]
  if (market && `/${path}`.includes('/repetir-pedido/'))
    return { kind: 'market', storeSlug: decodeText(market) }
  return { kind: 'show' }
}

export const withoutQuery = (link: string) => link.replace(/\?.*/s, '')
