import { readNumber, readRecord, readRecords, readText } from '../../core/answers'
import { extrasOf } from '../../core/config'
import { parametersText } from '../../platform/address'
import { exploreClient } from '../api/exploreClient'
import type { ExploreState } from '../store/exploreStore'
import type { ClusterCategory, ExploreConfigs } from '../store/records'

type Parameter = readonly [name: string, value: unknown]
type Found = { products?: unknown; _result?: unknown }

/** Asks the search service for product ids. Parameters may repeat a name. */
export async function searchProducts(configs: ExploreConfigs, parameters: Parameter[], signal?: AbortSignal) {
  const source = extrasOf<{ vesmerSource: string }>('discovern').vesmerSource || 'vesmerhotsite'
  const client = exploreClient(configs, 'quessal_endpoint', signal)
  const { data } = await client.get<Found>(`?${parametersText([['source', source], ...parameters])}`)
  const total = readNumber(readRecord(data._result).total) ?? 0
  return { ids: readRecords(data.products, ({ id }) => readText(id)), total }
}

/** The same for the feed and the game of books, which use a shorter path of the service. */
export const searchFeed: typeof searchProducts = (configs, ...rest) =>
  searchProducts(
    { ...configs, quessal_endpoint: configs.quessal_endpoint?.replace('/quessal/', '/') },
    ...rest,
  )

export const filter = (id: string, value: unknown, fixed = true): Parameter => [
  'filter',
  { id, value, fixed },
]
export const withoutAggregations: Parameter = ['aggregation', { disable: true }]
export const pageSizeOf = ({ products_per_page }: ClusterCategory) => Number(products_per_page) || 10

export const categoryFilters = (
  category: ClusterCategory,
  limits: ExploreState['customer']['priceLimits'],
  priceFilter: string,
) => [
  filter(
    priceFilter,
    `${category.min_price || limits.minPrice || ''}:${category.max_price || limits.maxPrice || ''}`,
    false,
  ),
  filter('category.id', category.category_id),
]

/** The search's sort key for a category's label; nothing where it has no label. */
export const sortKeyOf = ({ sort_type }: ClusterCategory) =>
  sort_type ? (sortKeys.get(sort_type) ?? 'relevance') : undefined

const sortKeys = new Map([
  ['MENOR PREÇO', 'lowerPrice'],
  ['MAIOR PREÇO', 'higherPrice'],
  ['MAIS VENDIDOS', 'topSelling'],
  ['MELHOR AVALIADO', 'rating'],
])
