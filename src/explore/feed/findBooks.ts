import type { ExploreState } from '../store/exploreStore'
import { findIds, searchTermsOf, type Wanted } from './findIds'
import {
  categoryFilters,
  filter,
  pageSizeOf,
  searchFeed,
  sortKeyOf,
  withoutAggregations,
} from './searchProducts'
import { getRandomInt, shuffle } from './shuffle'

/** Products for the game of books. Each search starts at a random offset, and gives the offset of the next one. */
export async function findBooks(wanted: Wanted) {
  const { state, window, signal } = wanted
  const { configs, sitePage } = state.session
  const { recommendationsOffset: stored } = state.recommendations
  const [first = {}] = window
  if (searchTermsOf(first).length) return findIds(wanted, stored)

  const isByTag = sitePage === 'livros_tag'
  const category = isByTag ? categoryOfChance(state.customer) : first
  const search = (offset: number) =>
    searchFeed(
      configs,
      [
        ['limit', pageSizeOf(category)],
        ['offset', offset],
        ['sortBy', sortKeyOf(category)],
        ...(isByTag
          ? [filter('tag', category.tag)]
          : categoryFilters(category, state.customer.priceLimits, 'price_salessolution')),
        withoutAggregations,
        ['sortSeed', Math.random()],
      ],
      signal,
    )
  const found = await search(stored || getRandomInt(0, isByTag ? 50 : 100))
  // The offset may be past the last book.
  const { ids, total } = found.total && !found.ids.length ? await search(0) : found
  const next = Math.round(getRandomInt(0, Math.max(0, total - pageSizeOf(first))) / 2)
  return { ids: shuffle(ids), recommendationsOffset: sitePage.includes('livros') ? next : undefined }
}

/** The first category of a random one of the chosen profiles. */
function categoryOfChance({ savedCustomerClustersIds, customerClusters }: ExploreState['customer']) {
  const [title] = shuffle(savedCustomerClustersIds)
  return customerClusters.find((profile) => profile.title === title)?.children[0] ?? {}
}
