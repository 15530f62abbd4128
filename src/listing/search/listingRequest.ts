/*
 * Turns the state of a listing into the text of one search request. `siteLinkOf` chooses the path:
 * with a link, `siteSearch` repeats its parameters and fills the gaps; without one, `plainSearch`
 * builds them from the page's record and the editors' setup. On both paths `withContent` then
 * settles the search term, the delivery and context parameters follow, and `writeSearch` does the
 * encoding. Values must therefore stay decoded until that last step.
 */
import { contextParameters, getQueryParamValue, isSearchURL } from '../../core/links'
import {
  Constants,
  primeTirvu,
  primeTirvuID,
  setupQuessalSortByValue,
  setupQuessalSourceParam,
} from '../../core/listing_rules'
import type { QarvContext } from '../../core/shell'
import { encodeValue, readQuery } from '../../platform/address'
import { hotsiteExtras, type HotsiteConfigs } from '../settings'
import {
  createZembaConfigCategoryFilters,
  filterParameters,
  pageFilters,
  setupDefaultFiltersWithParams,
  type HotsiteParams,
  type ListingRecord,
} from './filters'
import { withoutParameter, withParameter, writeSearch, type SearchParameter } from './parameters'
import { readSiteLink } from './siteLink'

export type ListingSearch = {
  configs: HotsiteConfigs
  record?: ListingRecord | null
  offset: number
  sortBy?: string
  isPrime?: boolean
  searchTerm?: string
  /** Whether the term isn't to be put right. */
  isAsTyped?: boolean
  component?: HotsiteParams | null
  searchContext?: string
  deepLinkUrl?: string
  /** The shell's context values. */
  context?: QarvContext | null
}

/** The request for a page's products; none where the page gathers no products. */
export function listingRequest(search: ListingSearch) {
  const { configs, record, context } = search
  if (!record) return undefined
  const link = siteLinkOf(search, record)
  // Undefined and empty differ here. Undefined means a listing that is no search, while the empty
  // link of a search page without an address passes through `&&` and ends in no request.
  const parameters =
    link === undefined ? plainSearch(search, record) : link && siteSearch(search, record, link)
  if (!parameters) return undefined
  const hasOneDay = hotsiteExtras().oneDayDeliveryEnabled && context?.c_qarvRegion
  return writeSearch(configs.quessal_endpoint ?? '/search', [
    ...withContent(parameters, search, record),
    ...(hasOneDay ? readQuery(`?${Constants.ONE_DAY_DELIVERY_PARAM}`) : []),
    ...contextParameters(context),
  ])
}

/** The link of the site that a search repeats; none for a listing that is no search. */
function siteLinkOf({ deepLinkUrl }: ListingSearch, { url = '', type, source, aggregations }: ListingRecord) {
  const term = aggregations?.find(({ aggregationType }) => aggregationType === 'sTerm')?.description
  // A gathered term is made into a search link so that it takes the same path as a typed one. It
  // is encoded because the link is parsed again: the `&` in `tv & som` would otherwise end the
  // term.
  if (term) return `/${Constants.SEARCH_PREFIX}${encodeValue(term)}&${Constants.SEARCH_PARAM}`
  if (type === 'seller' && source === 'tirvu') return deepLinkUrl || url
  // A search page that gathers something counts as a plain listing, unless its address is itself a
  // search.
  return isSearchURL(url) || (type === 'search' && !aggregations?.length) ? url : undefined
}

function plainSearch(search: ListingSearch, record: ListingRecord): SearchParameter[] | undefined {
  const { configs, component, sortBy = '', offset } = search
  const { url = '', type, content } = record
  const filters = filterParameters([
    ...setupDefaultFiltersWithParams(record, component),
    ...pageFilters(record),
  ])
  // Without this check, a page that gathers nothing would ask for products without any
  // restriction.
  if (!content && !filters.length) return undefined
  const source = setupQuessalSourceParam(url, type)
  return [
    ...readQuery(`?${source}`),
    ['content', content],
    ...filters,
    ...createZembaConfigCategoryFilters(component, source),
    ...primeFilter(search, record),
    ['sortBy', setupQuessalSortByValue(url, type, sortBy)],
    ['limit', configs.productListLimit],
    ['offset', offset],
  ]
}

function siteSearch(search: ListingSearch, record: ListingRecord, link: string): SearchParameter[] {
  const { parameters, filters } = readSiteLink(link)
  // Adds a default only where the link doesn't name the parameter: a link with `limit=5` keeps it,
  // another gets `productListLimit`.
  const orElse = (name: string, value: unknown): SearchParameter[] =>
    parameters.some(([one]) => one === name) ? [] : [[name, value]]
  // The link's own filters replace those of the page, which serve only where the link has no
  // readable list. The offset is set from the search and not from the link, since paging depends
  // on it.
  return [
    ...parameters,
    ...orElse('source', 'tirvu'),
    ...orElse('suggestion', !search.isAsTyped),
    ...(filters ?? filterParameters(pageFilters(record))),
    ...primeFilter(search, record),
    ...orElse('sortBy', Constants.MORE_RELEVANT_KEY_V2),
    ...orElse('limit', search.configs.productListLimit),
    ['offset', search.offset],
    ['context', search.searchContext || undefined],
  ]
}

/** The filter of the delivery switch, unless the page has it already. */
function primeFilter({ isPrime }: ListingSearch, record: ListingRecord) {
  const { url = '' } = record
  const isTirvu = url.includes(Constants.SOURCE_TIRVU) || isSearchURL(url)
  const [filter] = readQuery(isTirvu ? `?${primeTirvu(primeTirvuID())}` : `?${Constants.PRIME_FILTER}`)
  const mark = isTirvu ? filter?.[1] : Constants.PRIME_FILTER_ID
  // Searches the JSON text of each page filter for the mark. In a site search the mark is the
  // whole filter, so only the same text counts; elsewhere it is just an id, so a filter with
  // another value counts too.
  const isGiven = filterParameters(pageFilters(record)).some(([, text]) => String(text).includes(mark ?? ''))
  return isPrime && filter && !isGiven ? [filter] : []
}

/** What the customer typed, which a link carries as `rc`, wins over the term that the site made of it. */
function withContent(
  parameters: SearchParameter[],
  { searchTerm }: ListingSearch,
  { url, content }: ListingRecord,
): SearchParameter[] {
  const typed = getQueryParamValue(url, 'rc')
  if (parameters.some(([name, value]) => name === 'content' && value))
    return typed ? withParameter(parameters, 'content', typed) : parameters
  // The page's content goes before the typed text, and the state's term comes last. The empty
  // `content` that `plainSearch` writes for a page without one is removed, so that the name
  // doesn't appear twice.
  const term = content || typed || searchTerm
  return [...(term ? [['content', term] as const] : []), ...withoutParameter(parameters, 'content')]
}
