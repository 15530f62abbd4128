import { searchParts, tyres, type PartFilter } from './partsSearch'
import type { Vehicle } from './vehicle'

/** A filter for each measure of a vehicle's tyres. */
export const getMeasurementsFilters = (measurements: Vehicle['measurements'] = []): PartFilter[] =>
  measurements.map(({ value }) => ({ id: 'extra.MEDIDA', value, fixed: false }))

/** The site's path of the tyres that pass the filters; none without filters. */
export const tyreListing = (filters: readonly PartFilter[]) =>
  filters.length
    ? `/categoria/automotivo/pneus?filtro=${encodeURIComponent(JSON.stringify(filters))}`
    : undefined

/** Whether any tyre passes the filters; a search that fails finds none. */
export const automotiveTrueSearch = async (filters: readonly PartFilter[]) =>
  (await searchParts(tyres, filters, 0)).total > 0
