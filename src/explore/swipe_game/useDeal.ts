import { useEffect, useState } from 'react'
import { fetchNext } from '../feed/feedActions'
import { fetchCustomerClusters } from '../profiles/profileActions'
import { useExplore, useExploreDispatch, type ExploreState } from '../store/exploreStore'
import { recommendationsActions } from '../store/recommendationsSlice'
import type { ExploreProduct } from '../store/records'
import type { Game } from './games'

/** With fewer cards left, more are fetched. */
const enough = 20

/** The cards that are dealt, why there are none, and the next ones in time. */
export function useDeal({ flow, isBooks }: Game) {
  const dispatch = useExploreDispatch()
  const { recommendations: found, ...feed } = useExplore((state) => state.recommendations)
  const customer = useExplore((state) => state.customer)
  const { listNumber } = feed
  // A new list begins with its first card.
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
    /** A card comes back as long as the one after it still lies on top. */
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

/** Each product where it was found first, and how many known ones have come since the last new one. */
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
  // Whoever has seen all books of the chosen genres finds the same ones over and over.
  if (feed.isRecommendationsEnd || repeated >= enough || hasNoProfile) return 'noProfile'
  const hasNothingToChoose = !customer.showCustomerLoadingSpinner && !customer.customerClusters.length
  return feed.errorOnFetchRecommendations || hasNothingToChoose ? 'failed' : 'waiting'
}
