/*
 * Turns the state of a listing screen into one page report. `logPageLoad` sends searches one way
 * and hotsites, TV offers and offers another; the latter also derive a page type and department
 * ids from the breadcrumb, then check the page against the list for the social network. Each
 * exported step is wrapped in `tracked` itself, so a failure in one is logged and the caller goes
 * on.
 */
import { extrasOf } from '../config'
import { extractHotsiteURL } from '../links'
import { trackFBSitePage } from './analyticsBridge'
import { brandPrefix, getPageName } from './pageNames'
import { trackPage } from './screenEvents'
import { tracked } from './tracked'
import type { TrackedScreen } from './trackedScreen'

/** Tracks the page of a listing screen; the types that aren't listed here are not tracked. */
export const logPageLoad = tracked(
  'logPageLoad',
  (type: string | undefined, brand: string | null | undefined, screen: TrackedScreen) => {
    // A missing brand doesn't stop the report: the prefix is then "APP?:".
    if (type === 'search') setupSearchData(brandPrefix(brand), screen)
    if (type === 'hotsite' || type === 'tvoffer' || type === 'offer')
      setupHotsiteData(brandPrefix(brand), screen)
  },
)

export const setupHotsiteData = tracked('setupHotsiteData', (prefix: string, screen: TrackedScreen) => {
  const { slugResult, deepLink, primeChecked, oneDayDeliveryChecked } = screen
  // An offer has a fixed name and type whatever its path: '/dia' still gives "PILO:Deal".
  const isOffer = slugResult?.type === 'offer'
  const { pageType, departments } = placeOf(slugResult)
  const name = isOffer ? `${prefix}Deal` : getPageName(screen)
  // `getPageName` gives an empty text when building the name failed; the page report is then
  // skipped, but the social network is still served below.
  if (name) {
    trackPage(name, {
      tipoPagina: isOffer ? 'Deal' : pageType,
      filtroPrime: primeChecked,
      filtroEntregaRapida: oneDayDeliveryChecked,
      idDepartamentos: departments,
      deepLinkUrl: deepLink?.url,
      slugPath: slugResult?.url,
    })
  }
  trackOnFacebook(screen)
})

export const setupSearchData = tracked('setupSearchData', (prefix: string, screen: TrackedScreen) =>
  trackPage(`${prefix}BuscaInterna`, {
    tipoPagina: 'Busca',
    termoBuscado: screen.searchTerm || 'Nao especificado',
    totalDeProdutos: screen.totalProducts,
    filtroPrime: screen.primeChecked,
    filtroEntregaRapida: screen.oneDayDeliveryChecked,
  }),
)

/** Reports the pages that the configuration lists to the social network. */
export const trackOnFacebook = tracked('trackOnFacebook', ({ deepLink }: TrackedScreen) => {
  const page = extractHotsiteURL(deepLink?.path)
  const { facebookTrackSitePageList: pages } = extrasOf<{ facebookTrackSitePageList: string[] }>('hotsite')
  // Without a configured list `pages` is undefined and nothing is reported.
  if (pages?.includes(page)) trackFBSitePage(page)
})

/**
 * The order is the depth in the tree, since both the page type and the ids are found by index.
 */
const levels = ['Departamento', 'Linha', 'Sublinha']

/** Where a category stands in the tree of departments, of which three levels count. */
function placeOf({ type, breadcrumb }: NonNullable<TrackedScreen['slugResult']> = {}) {
  if (type !== 'category' || !breadcrumb?.length) return { pageType: 'Hotsite', departments: '' }
  // Two entries with ids 1 and 2 give index min(2, 3) - 1 = 1, so "Linha", and "1|2|": a missing
  // level stays as an empty place, so there are two bars at any depth.
  return {
    pageType: levels[Math.min(breadcrumb.length, levels.length) - 1],
    departments: levels.map((_level, depth) => breadcrumb[depth]?.id ?? '').join('|'),
  }
}
