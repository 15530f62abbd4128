import { readQuery } from '../../platform/address'
import type { HotsiteConfigs } from '../settings'
import { writeSearch } from './parameters'

/** The tyre finder's links have names of their own for the measures. */
const vehicleFilter = /dovrik\[(?:MEDIDA|CODIGOFIPE)\]|extra\.(?:MEDIDA|LARGURADOPNEU|PERFILMM|ARO)\b/

/** A listing's search narrowed by the filters of a vehicle, and the request that only counts what it finds. */
export function vehicleSearch({
  configs,
  request = '',
  filterQuery,
  pageId,
  contextQuery = '',
}: VehicleSearch) {
  const others = readQuery(request).filter(([name, value]) => name !== 'limit' && !vehicleFilter.test(value))
  const asked = [...others, ...readQuery(`?${filterQuery}`)]
  const ownCategory = { id: 'category.id', value: pageId, fixed: true }
  return {
    path: writeSearch('/search', asked),
    count: writeSearch(configs.quessal_endpoint ?? '/search', [
      ...asked,
      ...readQuery(`?${contextQuery}`),
      ...(pageId ? [['filter', ownCategory] as const] : []),
      ['aggregation', { disable: true }],
      ['limit', 0],
    ]),
  }
}
type VehicleSearch = {
  configs: HotsiteConfigs
  /** The search that the listing shows. */
  request?: string
  /** One "&filter=" with its JSON for each filter. */
  filterQuery: string
  pageId?: string
  contextQuery?: string
}
