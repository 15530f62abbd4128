import { extrasOf } from '../../core/config'
import { parametersText } from '../../platform/address'
import { exploreClient } from '../api/exploreClient'
import type { ClusterCategory, ExploreConfigs } from '../store/records'

type Parameter = [name: string, value: unknown]
export type Found = { products?: { id: string }[]; _result?: { total?: number } }
type PriceLimits = { minPrice?: string; maxPrice?: string }

/** Asks the search service; several parameters may have one name. */
export async function searchProducts(configs: ExploreConfigs, parameters: Parameter[], signal?: AbortSignal) {
  const source = extrasOf<{ vesmerSource: string }>('discovern').vesmerSource || 'vesmerhotsite'
  const endpoint = configs.quessal_endpoint?.replace('/quessal/', '/')
  const client = exploreClient({ ...configs, quessal_endpoint: endpoint }, 'quessal_endpoint', signal)
  const { data } = await client.get<Found>(`?${parametersText([['source', source], ...parameters])}`)
  return data
}

export const filter = (id: string, value: unknown, fixed = true): Parameter => [
  'filter',
  { id, value, fixed },
]
export const withoutAggregations: Parameter = ['aggregation', { disable: true }]
export const pageSizeOf = ({ products_per_page }: ClusterCategory) => Number(products_per_page) || 10

export const categoryFilters = (category: ClusterCategory, limits: PriceLimits, priceFilter: string) => [
  filter(
    priceFilter,
    `${category.min_price || limits.minPrice || ''}:${category.max_price || limits.maxPrice || ''}`,
    false,
  ),
  filter('category.id', category.category_id),
]

/** How the search sorts by a category's label; nothing where it has none. */
export const sortingOf = ({ sort_type }: ClusterCategory): Parameter[] =>
  sort_type ? [['sortBy', sortKeys.get(sort_type) ?? 'relevance']] : []

const sortKeys = new Map([
  ['MENOR PREÇO', 'lowerPrice'],
  ['MAIOR PREÇO', 'higherPrice'],
  ['MAIS VENDIDOS', 'topSelling'],
  ['MELHOR AVALIADO', 'rating'],
])
