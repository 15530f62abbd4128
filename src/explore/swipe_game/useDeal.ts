import { useEffect, useState } from 'react'
import { fetchNext } from '../feed/feedActions'
import { fetchCustomerClusters } from '../profiles/profileActions'
import { useExplore, useExploreDispatch, type ExploreState } from '../store/exploreStore'
import { recommendationsActions } from '../store/recommendationsSlice'
import type { ExploreProduct } from '../store/records'
import type { Game } from './games'

/** When fewer cards than this are left, more are loaded. */
const enough = 20

/** The cards of the game, with a status where there are none. Loads more before they run out. */
export function useDeal({ flow, isBooks }: Game) {
  const dispatch = useExploreDispatch()
  const { recommendations: found, ...feed } = useExplore((state) => state.recommendations)
  const customer = useExplore((state) => state.customer)
  const { listNumber } = feed
  // A new list starts at its first card.
  const [place, setPlace] = useState({ listNumber, offset: 0 })
  const offset = place.listNumber === listNumber ? place.offset : 0
  const { data, repeated } = isBooks ? withoutRepeated(found) : { data: found, repeated: 0 }

  const left = data.length - offset
  const isOpen =
    customer.canFetchRecommendations &&
    customer.savedCustomerClustersIds.length > 0 &&
    !feed.isRecommendationsEnd
  useEffect(() => {
    if (isOpen && left < enough && repeated < enough) void dispatch(fetchNext(flow))
  }, [dispatch, isOpen, left, repeated, flow])

  return {
    data,
    offset,
    status: statusOf(left, repeated, feed, customer),
    next: () => setPlace({ listNumber, offset: offset + 1 }),
    /** Brings a card back, unless the customer has already decided the next one. */
    takeBack: (index: number) =>
      setPlace((now) =>
        now.listNumber === listNumber && now.offset === index + 1 ? { listNumber, offset: index } : now,
      ),
    retry: () => {
      dispatch(recommendationsActions.updateErrorOnFetchRecommendations(false))
      void dispatch(customer.customerClusters.length ? fetchNext(flow) : fetchCustomerClusters(true))
    },
  }
}

/** Removes duplicates. `repeated` counts those that have come since the last new product. */
function withoutRepeated(found: ExploreProduct[]) {
  const known = new Set<string>()
  const data = found.filter(({ prodId }) => !known.has(prodId) && known.add(prodId))
  const last = data.at(-1)
  return { data, repeated: last ? found.length - 1 - found.indexOf(last) : 0 }
}

type Feed = Pick<ExploreState['recommendations'], 'isRecommendationsEnd' | 'errorOnFetchRecommendations'>
function statusOf(left: number, repeated: number, feed: Feed, customer: ExploreState['customer']) {
  if (left > 0) return 'dealing'
  const hasNoProfile = customer.canFetchRecommendations && !customer.savedCustomerClustersIds.length
  // Many duplicates mean that the customer has seen all books of the chosen genres.
  if (feed.isRecommendationsEnd || repeated >= enough || hasNoProfile) return 'noProfile'
  const hasNothingToChoose = !customer.showCustomerLoadingSpinner && !customer.customerClusters.length
  return feed.errorOnFetchRecommendations || hasNothingToChoose ? 'failed' : 'waiting'
}
