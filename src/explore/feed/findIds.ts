import { osName } from '../../platform/os'
import type { ExploreState } from '../store/exploreStore'
import type { ClusterCategory } from '../store/records'
import { recommendationVendor } from '../vendor/recommendationVendor'
import { categoryFilters, pageSizeOf, searchProducts, sortingOf, withoutAggregations } from './searchProducts'
import { shuffle } from './shuffle'

/** Ids of products, and the vendor's request that they came from. */
export type FoundIds = { ids: string[]; request_id?: string }
type Wanted = { state: ExploreState; window: ClusterCategory[]; signal: AbortSignal }

/** Every other request of the process asks the vendor, where that is switched on. */
let isVendorsTurn = false

/** Products of the first category's search terms; those of the categories where it has none, or they find nothing. */
export async function findIds(wanted: Wanted): Promise<FoundIds> {
  const terms = searchTermsOf(wanted.window[0])
  const found = await Promise.all(terms.map((term) => ask(wanted, term)))
  const ids = found.flatMap(({ ids, request_id }) => (request_id ? [] : ids))
  if (ids.length) return { ids }
  const { ids: all, request_id } = await ask(wanted)
  return { ids: shuffle(all), request_id }
}

export const searchTermsOf = (category?: ClusterCategory) =>
  category?.search_terms?.trim() ? category.search_terms.trim().split(',') : []

async function ask({ state, window, signal }: Wanted, term?: string): Promise<FoundIds> {
  const { configs, qarvUID } = state.session
  isVendorsTurn = !isVendorsTurn
  if (isVendorsTurn && String(configs.use_ian_recommendations) === 'true')
    return askVendor(window, qarvUID, signal)

  const category = window[0] ?? {}
  const isTeka = configs.brand === 'teka'
  const { products } = await searchProducts(
    configs,
    [
      ...(term ? [['content', term] as [string, string]] : []),
      ['limit', isTeka ? 5 : pageSizeOf(category)],
      ['offset', 0],
      ...(isTeka ? [['sortBy', 'random'] as [string, string]] : sortingOf(category)),
      ...categoryFilters(category, state.customer.priceLimits, 'variation.price'),
      withoutAggregations,
      ['sortSeed', Math.random()],
    ],
    signal,
  )
  return { ids: (products ?? []).map(({ id }) => id) }
}

/** What the recommendation vendor proposes for some categories. */
async function askVendor(window: ClusterCategory[], user_id: string, signal: AbortSignal): Promise<FoundIds> {
  const { data, request_id } = await recommendationVendor.callOvranaRec(
    {
      client_type: `${osName}_app`,
      user_type: 'site_user',
      user_id,
      site_page_type: 'product_recomm_stream',
      count: 20,
      ab: 'ia',
      category_id: window.map(({ category_id }) => category_id).join(),
    },
    signal,
  )
  const proposed = data?.recommendations ?? []
  return {
    ids: proposed.flatMap(({ site_product_id, product_id }) => site_product_id ?? product_id ?? []),
    request_id: request_id ?? 'vendor',
  }
}
