import { address, queryText, readQuery, type Query } from '../../platform/address'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageLocation, PageQuery } from './visit'

type Place = { routeName: string; params: { readonly id?: string; readonly query?: PageQuery } }

/** Older links use other names for some parameters. */
const names = new Map([
  ['codItemFusion', 'productSku'],
  ['codProdFusion', 'productId'],
  ['OPN', 'opn'],
  ['storeId', 'sellerId'],
  ['loja', 'sellerId'],
])

/** The location of a screen on the web site, with its parameters under the names that the page uses. */
export function locationOf(
  { routeName, params }: Place,
  settings: Pick<ProductConfiguration, 'brandId' | 'sellerId'>,
): Required<PageLocation> {
  const search = `?${sortedQuery(params.query)}`
  return {
    pathname: routeName === 'home' ? '/' : address`/${routeName}/${params.id ?? ''}`,
    search,
    query: readPageQuery(search, settings),
  }
}

/** Query text with the parameters in alphabetical order. */
export const sortedQuery = (query: Query = {}) =>
  queryText(Object.fromEntries(Object.entries(query).sort(([a], [b]) => (a < b ? -1 : 1))))

function readPageQuery(
  search: string,
  { brandId, sellerId }: Pick<ProductConfiguration, 'brandId' | 'sellerId'>,
) {
  const query: Record<string, string> = {}
  for (const [name, value] of readQuery(search)) query[names.get(name) ?? name] = value
  if (query.opn) query.opn = query.opn.toUpperCase()
  if (query.sellerId === brandId) query.sellerId = sellerId
  return query
}
