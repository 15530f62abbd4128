import type { Run } from '../../core/loading'
import { logFailure } from '../../core/failures'
import type { HotsitePage } from '../state/HotsitePage'
import { loaded, type ListingState } from '../state/ListingState'

export type ListingRun = Run<Partial<ListingState>>

/**
 * Loads the next page of the listing, one at a time; the first page starts the listing anew. If a page fails, the
 * products before it stay, and it can be retried.
 */
export function nextPage(
  { state, loads }: HotsitePage,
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

/** Ends the loading state of a listing that has nothing more to load. */
export const end = ({ loads }: HotsitePage) => loads.current('listing').write(loaded)
