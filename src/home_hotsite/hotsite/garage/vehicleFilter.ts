import type { ListingState } from '../../../listing'

/** A constant, since a new list each time would count as a change of the state. */
const none: { id: string; value: string }[] = []
const codeId = 'dovrik[CODIGOFIPE]'
const vehicleIds = [codeId, 'dovrik[MEDIDA]']

/** Whether the page itself lists the products of one vehicle. */
export function checkGarageFiltered({ slugResult, garageFilterApplied }: ListingState) {
  if (!slugResult) return undefined
  const { filters = [] } = slugResult
  return filters.length > 0 && (garageFilterApplied || filters.some(({ id }) => vehicleIds.includes(id)))
}

/** The code of the vehicle that is listed: the one asked for, else the one that the page's path or its filters name. */
export function setFipeCode({ fipeCodeFiltered, slugResult }: ListingState) {
  const [, inPath = ''] = slugResult?.url?.split('/f/') ?? []
  const filter = slugResult?.filters?.find(({ id }) => id === codeId)
  return fipeCodeFiltered || (/fipe-([^/?#]+)/.exec(inPath)?.[1] ?? filter?.value)
}

/**
 * Whether the listing is filtered by a vehicle, by which one, and whether the garage has any. The customer can clear the
 * filter that the page opened with, too.
 */
export function vehicleFilter(
  state: ListingState,
  filtered = state.garageFilterApplied || (!isCleared(state) && checkGarageFiltered(state)),
) {
  const { garageHasItems, totalFilteredProducts, lastGarageFilters = none } = state
  return {
    filtered,
    filters: lastGarageFilters,
    hasItems: garageHasItems ?? ((filtered && totalFilteredProducts > 0) || undefined),
    fipeCode: isCleared(state) ? undefined : setFipeCode(state),
  }
}

const isCleared = ({ fipeCodeFiltered }: ListingState) => fipeCodeFiltered === false
