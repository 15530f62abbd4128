/*
 * Builds event names from a brand, an area and an action or state, and sends them by different
 * routes. Actions go straight to the `Analytics` module, states and selections are reported as
 * pages through `trackPage`, and tinder events use `logEvent`.
 */
import { productIdsAndNamesInCSVFormat } from '../formats'
import { NativeBridge } from '../shell'
import { logEvent } from './analyticsBridge'
import { brandPrefix } from './pageNames'
import { trackPage } from './screenEvents'
import { tracked } from './tracked'
import type { TrackedProduct } from './trackedScreen'

type Brand = string | null | undefined

/** Something that the customer did in an area of the app: "PILO:Video:Playing". */
export const logAnalyticsActionEvent = tracked(
  'logAnalyticsActionEvent error: ',
  (brand: Brand, area: string, action: string, data: Record<string, unknown> = {}) => {
    // No separator is added after the brand, so `brandPrefix` has to bring its own: the "PILO:" in
    // "PILO:Video:Playing".
    NativeBridge.Analytics.trackADBAction(`${brandPrefix(brand)}${area}:${action}`, data)
  },
)

export const logAnalyticsStateEvent = tracked(
  'logAnalyticsStateEvent error:',
  (brand: Brand, area: string, state: string, pageType: string) =>
    trackPage(`${brandPrefix(brand)}${area}:${state}`, { tipoPagina: pageType }),
)

/**
 * Named like a state event, but carries what was selected instead of a page type.
 */
export const logAnalyticsSelectEvent = tracked(
  'logAnalyticsSelectEvent error:',
  (brand: Brand, area: string, state: string, selected: unknown) =>
    trackPage(`${brandPrefix(brand)}${area}:${state}`, { selected }),
)

/**
 * One product or a list may be given: wrapping and flattening turns both into a plain list, and no
 * products into an empty one.
 */
export const logTinderEvent = tracked(
  'logTinderEvent',
  (action: string, products: TrackedProduct | TrackedProduct[] = []) =>
    logEvent(`tinder:${action}`, { product: productIdsAndNamesInCSVFormat([products].flat()) }),
)
