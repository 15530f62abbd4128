import type { UnknownAction } from '@reduxjs/toolkit'
import type { Run } from '../../core/loading'
import { reportFailure } from '../api/reported'
import type { ExploreDispatch, ExploreState, ExploreThunk } from '../store/exploreStore'
import { recommendationsActions } from '../store/recommendationsSlice'
import type { Flow } from '../tracking/flows'
import { categoryWindow } from './categoryWindow'
import { findBooks } from './findBooks'
import { findIds, type FoundIds, type Wanted } from './findIds'
import { usableCells } from './productCells'

const { feedEnded, feedReset, pageArrived, pageFailed, updateCategoriesOffset } = recommendationsActions

/** How often a page without usable products is retried, with exponential backoff. */
const restarts = 3

/** Finds products in some of the customer's categories. The game of books also gives the offset of its next search. */
type Find = (wanted: Wanted) => Promise<FoundIds & { recommendationsOffset?: number }>

/** Loads the feed's next products from the categories of the chosen profiles, one page at a time. */
export const fetchRecommendations =
  (find: Find = findIds): ExploreThunk<Promise<void>> =>
  async (dispatch, getState, { loads }) => {
    let tell: (() => void) | undefined
    await loads.nextPage(async (run) => {
      const outcome = await loadPage(run, dispatch, getState, find)
      tell = () => run.write(outcome)
    })
    // Dispatched after `nextPage` has ended: a listener may ask for the next page, which would be ignored before.
    tell?.()
  }

/** The same for the game of books. */
export const fetchTinderRecommendations = () => fetchRecommendations(findBooks)

export const fetchNext = (flow: Flow) =>
  flow === 'tinder-books' ? fetchTinderRecommendations() : fetchRecommendations()

/** Empties the feed and cancels its requests. */
export const resetRecommendations =
  (): ExploreThunk =>
  (_dispatch, _getState, { loads }) =>
    loads.begin().write(feedReset())

async function loadPage(
  run: Run<UnknownAction>,
  dispatch: ExploreDispatch,
  getState: () => ExploreState,
  find: Find,
): Promise<UnknownAction> {
  for (let attempt = 0; attempt <= restarts && run.isCurrent(); attempt++) {
    if (attempt) await new Promise((resolve) => setTimeout(resolve, 500 * 2 ** attempt))
    const state = getState()
    const { randomCategories } = state.customer
    if (!randomCategories.length) return feedEnded()
    const { window, next } = categoryWindow(randomCategories, state.recommendations.categoriesOffset)
    dispatch(updateCategoriesOffset(next))
    try {
      const found = await find({ state, window, signal: run.signal })
      const products = found.ids.length ? await usableCells(state.session, found, run.signal) : []
      if (products.length)
        return pageArrived({ products, recommendationsOffset: found.recommendationsOffset })
    } catch (failure) {
      if (!run.isCurrent()) break
      reportFailure('fetchRecommendations error', failure)
    }
  }
  return pageFailed()
}
