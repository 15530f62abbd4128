import { parametersText } from '../../platform/address'
import { QuessalService } from '../../core/api'
import type { Vehicle } from './vehicle'

/** Narrows a search for tyres. */
export type TyreFilter = { id: string; value: string; fixed: boolean }

const tyres = { id: 'category.id', value: '267052', fixed: true }

/** A filter for each measure of a vehicle's tyres. */
export const getMeasurementsFilters = (measurements: Vehicle['measurements'] = []): TyreFilter[] =>
  measurements.map(({ value }) => ({ id: 'extra.MEDIDA', value, fixed: false }))

/** The site's path of the tyres that pass the filters; none without filters. */
export const tyreListing = (filters: readonly TyreFilter[]) =>
  filters.length
    ? `/categoria/automotivo/pneus?filtro=${encodeURIComponent(JSON.stringify(filters))}`
    : undefined

/** Whether any tyre passes the filters; a search that fails finds none. */
export async function automotiveTrueSearch(filters: readonly TyreFilter[]) {
  const query = parametersText([
    ['sortBy', 'topSelling'],
    ['source', 'quodra'],
    ['suggestion', true],
    ['limit', 0],
    ['aggregation', { disable: true }],
    ...[tyres, ...filters].map((filter) => ['filter', filter] as const),
  ])
  const { _result } = await new QuessalService('garage').fetchProductIds(`?${query}`)
  return (_result?.total ?? 0) > 0
}
