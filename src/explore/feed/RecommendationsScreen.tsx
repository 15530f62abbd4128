import { useEffect, useEffectEvent } from 'react'
import { StatusBar, View } from 'react-native'
import { LoadingSpinner } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { appEvents } from '../../core/events'
import { useCustomerChange } from '../../core/session'
import { trackAppsFlyerEventViewProductList } from '../../core/tracking'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { exploreColors } from '../exploreColors'
import { eventHub } from '../exploreEvents'
import { FullDialog } from '../../design_kit'
import { TinderScreen } from '../game/TinderScreen'
import { markProduct } from '../products/favourites'
import { CustomerClustersOnboarding } from '../profiles/CustomerClustersOnboarding'
import { NoProfileView } from '../profiles/NoProfileView'
import { useFirstLaunch } from '../profiles/useFirstLaunch'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'
import { useTellOpening } from '../tracking/useTellOpening'
import { recommendationVendor } from '../vendor/recommendationVendor'
import { fetchRecommendations } from './feedActions'
import { loadAgain, loadFeed } from './listActions'
import { ProductGrid } from './ProductGrid'

type FeedProps = { homePage?: boolean }

/** The feed as a list of products; teka has the swipe game in its place. */
export function RecommendationsScreen({ homePage = false }: FeedProps) {
  const customerId = useExplore(({ session }) => session.customerId)
  useCustomerChange(
    (isLogged) =>
      void recommendationVendor.callEventUpdate({ event_type: isLogged ? 'login_event' : 'logout_event' }),
  )
  return BrandManager.isTeka ? <TinderScreen homePage /> : <Feed key={customerId} homePage={homePage} />
}

function Feed({ homePage = false }: FeedProps) {
  const dispatch = useExploreDispatch()
  const feed = useExplore((state) => state.recommendations)
  const hasNoProfile = feed.isRecommendationsEnd && !feed.recommendations.length
  useProducts(homePage)
  const firstLaunch = useFirstLaunch()
  useTellOpening('EXPLORE_VIEW_RECOMENDATION', 'product-feed', !homePage)
  useSeen(feed.recommendations)
  const askForProfiles = useEffectEvent(() => void firstLaunch.reset())
  useEffect(() => {
    if (hasNoProfile) askForProfiles()
  }, [hasNoProfile])

  const content = () => {
    if (hasNoProfile) return <NoProfileView onUpdate={() => void firstLaunch.reset()} />
    if (feed.showRecommendationsLoadingSpinner) return <LoadingSpinner />
    if (feed.recommendations.length)
      return <ProductGrid homePage={homePage} onShowProfiles={firstLaunch.open} />
    if (homePage || firstLaunch.isShown) return null
    return <ConnectionFailureView onRetry={() => dispatch(loadAgain())} />
  }
  return (
    <View style={{ flex: 1, padding: homePage ? 0 : 8, backgroundColor: exploreColors.ground }}>
      {!homePage && <StatusBar barStyle="light-content" backgroundColor={BrandManager.colors.primary} />}
      {content()}
      <FullDialog visible={firstLaunch.isShown} onClose={() => void firstLaunch.close()}>
        <CustomerClustersOnboarding onClosePress={() => void firstLaunch.close()} />
      </FullDialog>
    </View>
  )
}

/** Loads what the feed begins with, and more once the profiles are there; hears of products that are let go elsewhere. */
function useProducts(homePage: boolean) {
  const dispatch = useExploreDispatch()
  const canFetch = useExplore(({ customer }) => customer.canFetchRecommendations)
  useEffect(() => {
    dispatch(loadFeed())
    const listening = [
      appEvents.addListener('productRemovedFromWishlist', ({ prodId }) =>
        dispatch(markProduct(prodId, false)),
      ),
      ...(homePage ? [eventHub.addListener('homeEndReached', () => dispatch(loadFeed()))] : []),
    ]
    return () => {
      for (const one of listening) one.remove()
    }
  }, [dispatch, homePage])
  useEffect(() => {
    if (canFetch) void dispatch(fetchRecommendations())
  }, [dispatch, canFetch])
}

/** Tells marketing of the first products, whenever they are others. */
function useSeen(products: ExploreProduct[]) {
  const first = products
    .slice(0, 3)
    .map(({ prodId }) => prodId)
    .join()
  useEffect(() => {
    if (first) trackAppsFlyerEventViewProductList(first.split(',').map((prodId) => ({ prodId })))
  }, [first])
}
