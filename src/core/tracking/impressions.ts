/*
 * Reports shown products and other events to the shell's `ShellEventManager`. Searches and
 * paginated lists first have their products reduced to a common shape by `productList`; the other
 * two trackers pass their arguments on as they come. Calls go through `callShell`, so a shell
 * without the operation reports nothing.
 */
import { removeEmptyAttributes } from '../formats'
import { callShell } from '../shell'
import { getPageNameToGA } from './pageNames'
import { getGACustomSearch } from './searchDimensions'
import { tracked } from './tracked'
import type { TrackedProduct, TrackedScreen } from './trackedScreen'

/** The products that a search or a category showed. */
export const trackGASearchImpressions = tracked(
  'TrackingService.trackGASearchImpressions:',
  (screen: TrackedScreen) => {
    // Any type other than 'category' counts as a search, a missing one included, and gives the
    // name "Grid Busca".
    const kind = screen.type === 'category' ? 'Categoria' : 'Busca'
    const search = { name: `Grid ${kind}`, productList: productList(screen.productCells) }
    const custom = { GACustom: getGACustomSearch(screen) }
    callShell(
      'ShellEventManager',
      'trackSearchImpression',
      getPageNameToGA(screen) ?? '',
      search,
      kind,
      custom,
    )
  },
)

export const trackGAImpressions = tracked(
  'TrackingService.trackGAImpressionsERROR:',
  (list: unknown, items: unknown, listName: string) => {
    // The items aren't reshaped here, so callers must hand them over in the form that the shell
    // expects.
    callShell('ShellEventManager', 'trackImpression', list, items, listName)
  },
)

export const trackGAImpressionsPaginationEvent = tracked(
  'TrackingService.trackGAImpressionsPaginationEventERROR:',
  (screen: string, listName: string, products: TrackedProduct[], extra?: unknown, category?: string) => {
    const payload = { name: listName, productList: productList(products) }
    // Arguments go by position: the category falls back to 'product' only when null or undefined,
    // and the screen comes after the payload.
    callShell('ShellEventManager', 'trackEvent', 'impression', category ?? 'product', payload, screen, extra)
  },
)

export const trackGAEvent = tracked(
  'TrackingService.trackGAEventERROR:',
  (kind: string, category: string, label: string, screen: string, params?: Record<string, unknown>) => {
    callShell('ShellEventManager', 'trackGAEvent', kind, category, label, screen, params)
  },
)

/**
 * Renames fields for the shell, such as `prodId` to `productId` and `categorySlug` to `category`.
 * An undefined list gives an empty one, but null isn't covered by the default and would throw.
 */
const productList = (products: TrackedProduct[] = []) =>
  products.map(({ name, prodId, productSku, price, categorySlug }) =>
    removeEmptyAttributes({ name, productId: prodId, sku: productSku, price, category: categorySlug }),
  )
