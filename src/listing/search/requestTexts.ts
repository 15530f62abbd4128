import { orElse } from '../../core/failures'
import { AppContext } from '../../core/shell'
import { readQuery } from '../../platform/address'
import type { HotsiteConfigs } from '../settings'
import { listingRequest, type ListingSearch } from './listingRequest'
import { withoutParameter, withParameter, writeSearch, type SearchParameter } from './parameters'

/** The request for the products of a page; nothing where it gathers none. */
export async function setupProductsRequestEndpoint(search: Omit<ListingSearch, 'context'>) {
  const context = await orElse('getQarvContext error - ', null, () => AppContext.getQarvContext())
  return listingRequest({ ...search, context })
}

/** The request behind the link of an option or a suggestion, which also asks for the filters. */
export function setupFilterRequestEndpoint(configs: HotsiteConfigs, link: string | null | undefined) {
  const parameters = withoutParameter(readQuery(link ?? ''), 'aggregation')
  return parameters.length ? writeSearch(configs.quessal_endpoint ?? '/search', parameters) : undefined
}

/** The same request with another offset. */
export const atOffset = ({ productListLimit }: HotsiteConfigs, request: string, offset: number) =>
  change(request, (parameters) =>
    withParameter(withParameter(parameters, 'limit', productListLimit), 'offset', offset),
  )

/** A page of a filtered listing. Only the first one comes with filters. */
export function setupFilteredProductsRequestEndpoint(
  configs: HotsiteConfigs,
  request: string,
  offset: number,
) {
  const page = atOffset(configs, request, offset)
  return offset > 0 ? withoutFilters(page) : withFilters(page)
}

export const withoutFilters = (request: string) =>
  change(request, (parameters) => withParameter(parameters, 'aggregation', { disable: true }))
export const withFilters = (request: string) =>
  change(request, (parameters) => withoutParameter(parameters, 'aggregation'))

/** The order that a request asks for. */
export const sortOf = (request = '') => new Map(readQuery(request)).get('sortBy')

/** The search path of a request in another order. */
export const sortFilteredProductsRequestPath = (request: string | null | undefined, sortBy: string) =>
  request ? writeSearch('/search', withParameter(readQuery(request), 'sortBy', sortBy)) : undefined

/** The search path of a request without what was chosen in one of its filters. The page's own category stays. */
export function removeFilteredOptionsRequestPath(
  request: string | null | undefined,
  aggregation: { id: string } | null | undefined,
) {
  if (!request || !aggregation) return undefined
  const pair = `"id":${JSON.stringify(aggregation.id)}`
  const isChosen = (filter: string) => filter.includes(pair) && !isOwnCategory(filter)
  return writeSearch(
    '/search',
    readQuery(request).filter(([name, value]) => name !== 'filter' || !isChosen(value)),
  )
}

const isOwnCategory = (filter: string) =>
  filter.includes('"id":"category.id"') && filter.includes('"fixed":true')

const change = (request: string, alter: (parameters: SearchParameter[]) => SearchParameter[]) =>
  writeSearch(request.replace(/\?.*/s, ''), alter(readQuery(request)))
