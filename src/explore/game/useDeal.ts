import { useEffect, useState } from 'react'
import { fetchRecommendations } from '../feed/feedActions'
import { fetchCustomerClusters } from '../profiles/profileActions'
import { useExplore, useExploreDispatch, type ExploreState } from '../store/exploreStore'
import { recommendationsActions } from '../store/recommendationsSlice'

/** With fewer cards left, more are fetched. */
const enough = 20

/** The cards that are dealt, why there are none, and the next ones in time. */
export function useDeal() {
  const dispatch = useExploreDispatch()
  const { recommendations: data, ...feed } = useExplore((state) => state.recommendations)
  const customer = useExplore((state) => state.customer)
  const [offset, setOffset] = useState(0)
  // A new list begins with its first card.
  if (offset > data.length) setOffset(0)

  const left = data.length - offset
  const isOpen =
    customer.canFetchRecommendations &&
    customer.savedCustomerClustersIds.length > 0 &&
    !feed.isRecommendationsEnd
  useEffect(() => {
    if (isOpen && left < enough) void dispatch(fetchRecommendations())
  }, [dispatch, isOpen, left])

  return {
    data,
    offset,
    status: statusOf(left, feed, customer),
    next: () => setOffset(offset + 1),
    /** A card comes back as long as the one after it still lies on top. */
    takeBack: (index: number) => setOffset((now) => (now === index + 1 ? index : now)),
    retry: () => {
      dispatch(recommendationsActions.updateErrorOnFetchRecommendations(false))
      void dispatch(customer.customerClusters.length ? fetchRecommendations() : fetchCustomerClusters(true))
    },
  }
}

type Feed = Pick<ExploreState['recommendations'], 'isRecommendationsEnd' | 'errorOnFetchRecommendations'>
function statusOf(left: number, feed: Feed, customer: ExploreState['customer']) {
  if (left > 0) return 'dealing'
  const hasNoProfile = customer.canFetchRecommendations && !customer.savedCustomerClustersIds.length
  if (feed.isRecommendationsEnd || hasNoProfile) return 'noProfile'
  const hasNothingToChoose = !customer.showCustomerLoadingSpinner && !customer.customerClusters.length
  return feed.errorOnFetchRecommendations || hasNothingToChoose ? 'failed' : 'waiting'
}
