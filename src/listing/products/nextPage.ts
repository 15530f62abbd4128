import type { Run } from '../../core/loading'
import { logFailure } from '../../core/failures'
import type { HotsiteContext } from '../state/HotsiteContext'
import { loaded, type ListingState } from '../state/ListingState'

export type ListingRun = Run<Partial<ListingState>>

/**
 * Loads one more page of the listing, one at a time; its first page begins it anew.
 * One that fails leaves the products that are there, and can be asked for again.
 */
export function nextPage(
  { state, loads }: HotsiteContext,
  label: string,
  load: (run: ListingRun) => Promise<void>,
) {
  if (state.offset === 0) loads.begin('listing')
  return loads.nextPage(async (run) => {
    try {
      await load(run)
    } catch (failure) {
      logFailure(label, failure)
      run.write({ ...loaded, loadProductsError: true })
    }
  }, 'listing')
}

/** Where a listing has nothing more to load, nothing waits any longer. */
export const end = ({ loads }: HotsiteContext) => loads.current('listing').write(loaded)
