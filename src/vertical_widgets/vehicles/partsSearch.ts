import { QuessalService } from '../../core/api'
import { parametersText } from '../../platform/address'

export type PartFilter = { id: string; value: string; fixed: boolean }

/** The number of the category of tyres, which are found by measure; other parts are by the vehicle's code. */
export const tyres = '267052'

/** The parts that pass the filters, the best sold first: how many there are, and the ids of the first few. */
export async function searchParts(category: string, filters: readonly PartFilter[], limit: number) {
  const query = parametersText([
    ['sortBy', 'topSelling'],
    ['source', 'quodra'],
    ['suggestion', true],
    ['limit', limit],
    ['aggregation', { disable: true }],
    ['filter', { id: 'category.id', value: category, fixed: true }],
    ...filters.map((filter) => ['filter', filter] as const),
  ])
  const { _result, products = [] } = await new QuessalService('garage').fetchProductIds(`?${query}`)
  return { total: _result?.total ?? 0, ids: products.map(({ id }) => id) }
}
