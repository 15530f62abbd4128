/*
 * Names the app's screens and presses for analytics and sends them through the bridge. A state's
 * name is the brand's prefix plus the page; where a function also logs an event, the event goes
 * first. The data beside the name comes in two main shapes: `channel` describes a page by its
 * channel, and `trackPage` repeats the full name inside the data.
 */
import { removeAccentsFromString, stringsInCSVFormat } from '../formats'
import { gate } from '../timing'
import { logEvent, trackAdbState } from './analyticsBridge'
import { brandPrefix } from './pageNames'
import { tracked } from './tracked'

type Brand = string | null | undefined
type Item = { title?: string; titleBanner?: string }

/**
 * Without a brand the two names differ: the state is "APP?:Home", while `pageName` in its data is
 * "OVRA:Home".
 */
export const logAnalyticsEventOnHomeLoad = tracked('logAnalyticsEventOnHomeLoad', (brand: Brand) => {
  logEvent('HOME_VIEW')
  trackAdbState(`${brandPrefix(brand)}Home`, {
    ...channel('Home', brandPrefix(brand, 'OVRA')),
    tipoPagina: 'Home',
  })
})

/**
 * One gate for the whole module, so pages of different names and brands hold each other back.
 */
const mayTrackPage = gate()

/** Of the pages that load within one second, only the first is tracked. */
export const logAnalyticsEventOnPageLoad = tracked(
  'logAnalyticsEventOnPageLoad',
  (brand: Brand, page: string, event: string) => {
    // Asked before anything is sent, so a page that comes too soon loses both its event and its
    // state.
    if (!mayTrackPage()) return
    logEvent(event)
    trackAdbState(brandPrefix(brand) + page, channel(page, brandPrefix(brand, 'APP')))
  },
)

export const logAnalyticsEventOnPressHotsite = tracked(
  'logAnalyticsEventOnPressHotsite',
  (item: Item, brand: Brand, url: string) => {
    // The banner's title wins; an empty one falls back to the item's own.
    const title = item.titleBanner || item.title
    logEvent('HOTSITE_VIEW', { title, url })
    trackAdbState(`${brandPrefix(brand)}Hotsite:${title}`, { 'a.p35': 'Hotsite', 'a.v35': 'Hotsite' })
  },
)

export const logAnalyticsEventOnPressMenuItem = tracked(
  'logAnalyticsEventOnPressMenuItem',
  (item: Item, brand: Brand, url: string) => {
    const title = removeAccentsFromString(item.title ?? '').replace(' ', '_')
    logEvent('DEPARTMENT_VIEW', { title, url })
    trackAdbState(`${brandPrefix(brand)}ListaDepartamentos:${title}`, { 'a.p35': 'linha', 'a.v35': 'linha' })
  },
)

export const logMenuScreen = tracked('logMenuScreen', (brand: Brand) => {
  const page = 'ListaDepartamentos'
  trackAdbState(brandPrefix(brand) + page, channel(page, brandPrefix(brand, 'OVRA')))
})

/**
 * Takes a finished prefix such as "PILO:", where the functions around it take the brand.
 */
export const setupHomeData = (prefix: string) => trackPage(`${prefix}Home`, { tipoPagina: 'Home' })

export const setupDailyOffer = tracked('TrackingService.setupDailyOfferERROR:', (brand: Brand) =>
  trackPage(`${brandPrefix(brand)}Deal`, { tipoPagina: 'Deal' }),
)

export const setupSearchSuggestionsData = tracked(
  'setupSearchSuggestionsData',
  (brand: Brand, recent: string[], top: string[]) =>
    trackPage(`${brandPrefix(brand)}BuscaInterna`, {
      tipoPagina: 'Busca',
      buscasRecentes: stringsInCSVFormat(recent),
      maisBuscados: stringsInCSVFormat(top),
    }),
)

/** A page state that also holds the page's own name. */
export const trackPage = (name: string, data: Record<string, unknown>) =>
  trackAdbState(name, { ...data, '&&pageName': name })

/**
 * Only `pageName` carries the prefix. The caller passes it in because its fallback for an unknown
 * brand differs from the one in the state's name.
 */
const channel = (page: string, prefix: string) => ({ v35: page, Channel: page, pageName: prefix + page })
