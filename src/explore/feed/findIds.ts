/*
 * Finds product ids for a window of categories, from the search service or from the recommendation
 * vendor. `findIds` first asks once per search term, all at the same time, and asks once more
 * without a term if that brought nothing. Each `ask` flips a turn shared by the whole module,
 * which decides who answers. The search looks only at the window's first category, the vendor at
 * all of them.
 */
import { osName } from '../../platform/os'
import type { ExploreState } from '../store/exploreStore'
import type { ClusterCategory } from '../store/records'
import { recommendationVendor } from '../vendor/recommendationVendor'
import { isGame } from './isGame'
import { categoryFilters, pageSizeOf, searchFeed, sortKeyOf, withoutAggregations } from './searchProducts'
import { shuffle } from './shuffle'

/** Ids of products, with the id of the vendor's request if they came from the vendor. */
export type FoundIds = { ids: string[]; request_id?: string }
export type Wanted = { state: ExploreState; window: ClusterCategory[]; signal: AbortSignal }
/**
 * The search fills `found`, the vendor `proposed`, so that the two can be told apart.
 */
type Answer = { found?: string[]; proposed?: string[]; request_id?: string }

/** Requests alternate between the search and the vendor, where the vendor is switched on. */
let isVendorsTurn = false

/** Searches by the first category's search terms. Without terms or results it searches by category. */
export async function findIds(wanted: Wanted, offset = 0): Promise<FoundIds> {
  const terms = searchTermsOf(wanted.window[0])
  const answers = await Promise.all(terms.map((term) => ask(wanted, offset, term)))
  // Proposals of the vendor are left out here, as it is never told the term.
  const ids = answers.flatMap(({ found = [] }) => found)
  if (ids.length) return { ids }
  const { found = [], proposed = [], request_id } = await ask(wanted, offset)
  return { ids: shuffle([...found, ...proposed]), request_id }
}

/**
 * Blank text gives no terms, where a plain `split` would give one empty term. Only the outer ends
 * are trimmed: 'livro, capa' gives 'livro' and ' capa'.
 */
export const searchTermsOf = (category?: ClusterCategory) =>
  category?.search_terms?.trim() ? category.search_terms.trim().split(',') : []

async function ask({ state, window, signal }: Wanted, offset: number, term?: string): Promise<Answer> {
  const { configs, qarvUID } = state.session
  // Flipped before anything is awaited, so requests sent together still alternate.
  isVendorsTurn = !isVendorsTurn
  // The setting may be a boolean or text.
  if (isVendorsTurn && String(configs.use_ian_recommendations) === 'true')
    return askVendor(window, qarvUID, signal)

  const category = window[0] ?? {}
  const isPlayed = configs.brand && isGame[configs.brand]
  const { ids } = await searchFeed(
    configs,
    [
      ['content', term],
      ['limit', isPlayed ? 5 : pageSizeOf(category)],
      ['offset', offset],
      ['sortBy', isPlayed ? 'random' : sortKeyOf(category)],
      ...categoryFilters(category, state.customer.priceLimits, 'variation.price'),
      withoutAggregations,
      ['sortSeed', Math.random()],
    ],
    signal,
  )
  return { found: ids }
}

/** Asks the recommendation vendor for products of some categories. */
async function askVendor(window: ClusterCategory[], user_id: string, signal: AbortSignal): Promise<Answer> {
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
  // An entry without either id becomes an empty list, which `flatMap` drops.
  const proposed = (data?.recommendations ?? []).flatMap(
    ({ site_product_id, product_id }) => site_product_id ?? product_id ?? [],
  )
  return { proposed, request_id }
}
