import type { ComponentData, SlugResult } from '../../core/api'
import { Constants } from '../../core/listing_rules'
import { readQuery } from '../../platform/address'
import type { SearchParameter } from './parameters'

/** One filter of a search. A fixed one is the page's own; only one that says `fixed: false` can be removed. */
export type SearchFilter = { id: string; value: string; fixed?: boolean; hidden?: boolean }

/** How editors set up the products of a page. */
export type HotsiteParams = ComponentData & {
  gridTag?: string
  categoryId?: string
  content?: string
  options?: string
  /** Names of further filters, with commas. */
  filters?: string
  sellerId?: string
  ivuPromoted?: string
  showBrandCardInstallment?: string
}

/** What a listing is asked for: a page of the site, or how editors set one up. */
export type ListingRecord = Pick<
  SlugResult,
  'url' | 'type' | 'id' | 'name' | 'content' | 'source' | 'aggregations'
> & { filters?: readonly SearchFilter[] | string }

export const filterParameters = (filters: readonly SearchFilter[]) =>
  filters.map((filter): SearchParameter => ['filter', JSON.stringify(filter)])

/** The filters that a page brings along. */
export const pageFilters = ({ filters }: ListingRecord) =>
  Array.isArray(filters) ? (filters as SearchFilter[]) : []

/** Whether the customer may remove any of a page's filters. */
export const hasAggregation = (record: ListingRecord | null | undefined) =>
  pageFilters(record ?? {}).some(({ fixed }) => fixed === false)

const own = { fixed: true, hidden: true }
export const getTagAggregations = (tag: string): SearchFilter[] => [{ id: 'tag', value: tag, ...own }]
export const getSellerIdAggregations = (id: string): SearchFilter[] => [{ id: 'seller', value: id, ...own }]

const productTypes = new Map<string, SearchFilter[]>([
  ['launched', [{ id: 'publishedAt', value: 'lastMonth', ...own }]],
  ['newProducts', [{ id: 'condition', value: 'NEW', ...own }]],
  ['refurbished', [{ id: 'condition', value: 'REWRAPPED', ...own }]],
  [
    'topSeller',
    [
      { id: 'condition', value: 'REWRAPPED', ...own },
      { id: 'condition', value: 'NEW', hidden: true },
      { id: 'condition', value: 'USED', hidden: true },
    ],
  ],
])
export const getProductTypeAggregations = (type: string) => productTypes.get(type) ?? []

/** The filters that make a listing the page's own: what the page gathers, else its tag, category or maker. */
export function setupDefaultFiltersWithParams(record: ListingRecord, component?: HotsiteParams | null) {
  const { aggregations } = record
  if (aggregations?.length) {
    const valueOf = (type: string) =>
      aggregations.find(({ aggregationType }) => aggregationType === type)?.description
    const [tag, seller, productType] = ['tag', 'sellerID', 'productType'].map(valueOf)
    return [
      ...(tag ? getTagAggregations(tag) : []),
      ...(seller ? getSellerIdAggregations(seller) : []),
      ...(productType ? getProductTypeAggregations(productType) : []),
    ]
  }
  const [id, value] = gathered(record, component)
  const isImposed = pageFilters(record).some((filter) => filter.fixed && filter.id === id)
  return id && value && !isImposed ? [{ id, value, fixed: true }] : []
}

function gathered({ type, id, name }: ListingRecord, component?: HotsiteParams | null) {
  if (component?.gridTag) return ['tag', component.gridTag]
  if (component?.categoryId) return ['category.id', component.categoryId]
  if (type === 'category') return ['category.id', id]
  if (type === 'tag') return ['tag', id]
  return type === 'brand' ? ['manufacturer.slug', name] : []
}

const named = new Map<string, string>([
  ['Pré-venda', Constants.PRE_SALE_FILTER],
  ['Dorer', Constants.PRIME_FILTER],
])

/** The further filters that editors name for a category. */
export const createZembaConfigCategoryFilters = (
  component: HotsiteParams | null | undefined,
  source: string,
) =>
  source === Constants.SOURCE_QUODRA && component?.categoryId && component.filters
    ? component.filters.split(',').flatMap((name) => readQuery(`?${named.get(name.trim()) ?? ''}`))
    : []
