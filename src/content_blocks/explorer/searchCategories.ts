/*
 * Builds the query for one page of products and returns their ids. Each category becomes a filter
 * entry of its own, and offset 6 asks for the second page.
 */
import { QuessalApiClient } from '../../core/api'
import { parametersText } from '../../platform/address'

/** How many products a search brings. */
export const pageSize = 6

export type Found = { id: string }

/** Products of some categories, in random order. */
export async function searchCategories(categories: string[], offset: number): Promise<Found[]> {
  const query = parametersText([
    ['sortBy', 'random'],
    ['source', 'quodra'],
    ['limit', pageSize],
    ['suggestion', false],
    ['aggregation', { disable: true }],
    ...categories.map((value) => ['filter', { id: 'category.id', value, fixed: true }] as const),
    ['offset', offset],
  ])
  const { data } = await new QuessalApiClient('home/quessalService').fetchProductIds(`?${query}`)
  // An empty list passes as a result. A reply without a list throws, which useFinds turns into a
  // retry.
  if (!Array.isArray(data?.products)) throw new Error('Busca sem produtos')
  return data.products
}
