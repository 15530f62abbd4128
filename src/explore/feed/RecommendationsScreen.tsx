/*
 * Decides what the feed shows and when it loads. `RecommendationsScreen` tells the recommendation
 * vendor of logins and logouts, and chooses between the swipe game and `Feed`. `Feed` dispatches
 * the loading through `useProducts`, reads the outcome from the store and picks one view for it,
 * with the dialog for profiles above. The dialog opens by request from the grid or the view
 * without a profile, and by itself when the feed ends without products.
 */
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { LoadingSpinner } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { useSavedChanges } from '../../core/favourites'
import { useCustomerChange, useCustomerKey } from '../../core/session'
import { StatusBar } from '../../platform/StatusBar'
import { useListSeen } from '../../wishlist'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { exploreColors } from '../exploreColors'
import { eventHub } from '../exploreEvents'
import { FullDialog, SafeAreaView } from '../../design_kit'
import { TinderScreen } from '../swipe_game/TinderScreen'
import { markProduct } from '../products/favourites'
import { CustomerClustersOnboarding } from '../profiles/CustomerClustersOnboarding'
import { NoProfileView } from '../profiles/NoProfileView'
import { useFirstLaunch } from '../profiles/useFirstLaunch'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import { useTellOpening } from '../tracking/useTellOpening'
import { recommendationVendor } from '../vendor/recommendationVendor'
import { fetchRecommendations } from './feedActions'
import { isGame } from './isGame'
import { loadAgain, loadFeed } from './listActions'
import { ProductGrid } from './ProductGrid'

type FeedProps = { homePage?: boolean }

/** The feed as a list of products; teka has the swipe game in its place. */
export function RecommendationsScreen({ homePage = false }: FeedProps) {
  const customerKey = useCustomerKey()
  useCustomerChange(
    (isLogged) =>
      void recommendationVendor.callEventUpdate({ event_type: isLogged ? 'login_event' : 'logout_event' }),
  )
  // A changed customer key mounts `Feed` afresh, so its effects run and its products are asked for
  // again.
  return isGame[BrandManager.brand] ? (
    <TinderScreen homePage />
  ) : (
    <Feed key={customerKey} homePage={homePage} />
  )
}

function Feed({ homePage = false }: FeedProps) {
  const dispatch = useExploreDispatch()
  const feed = useExplore((state) => state.recommendations)
  // The end was reached and nothing came. An empty list alone isn't enough, as it is also empty
  // before the first answer.
  const hasNoProfile = feed.isRecommendationsEnd && !feed.recommendations.length
  useProducts(homePage)
  const firstLaunch = useFirstLaunch()
  useTellOpening('EXPLORE_VIEW_RECOMENDATION', 'product-feed', !homePage)
  useListSeen(feed.recommendations)
  useSavedChanges((prodId, isSaved) => dispatch(markProduct(prodId, isSaved)))
  // As an effect event, `reset` can be called in its latest form without being a dependency. The
  // effect below thus runs when `hasNoProfile` changes, not whenever a render brings a new
  // function.
  const askForProfiles = useEffectEvent(firstLaunch.reset)
  useEffect(() => {
    if (hasNoProfile) askForProfiles()
  }, [hasNoProfile])

  // The order counts. A missing profile goes before the spinner, and products before the failure
  // view, so an error after the first page leaves the grid in place. With no products, a feed
  // inside another page stays empty rather than showing a failure there, and so does one whose
  // dialog is open.
  const content = () => {
    if (hasNoProfile) return <NoProfileView onUpdate={firstLaunch.reset} />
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
      <FullDialog aria-label="Meu perfil" visible={firstLaunch.isShown} onClose={firstLaunch.close}>
        <SafeAreaView style={{ flex: 1, backgroundColor: BrandManager.colors.primary }}>
          <CustomerClustersOnboarding onClosePress={firstLaunch.close} />
        </SafeAreaView>
      </FullDialog>
    </View>
  )
}

/** Loads the first products once the profiles are there, and more when the page around it is scrolled to its end. */
function useProducts(homePage: boolean) {
  const dispatch = useExploreDispatch()
  const canFetch = useExplore(({ customer }) => customer.canFetchRecommendations)
  // Inside another page the grid has no end of its own to react to, so the event loads more
  // through the same action. The listener is removed on unmount; otherwise a closed feed would go
  // on loading.
  useEffect(() => {
    dispatch(loadFeed())
    if (!homePage) return
    const listening = eventHub.addListener('homeEndReached', () => dispatch(loadFeed()))
    return () => listening.remove()
  }, [dispatch, homePage])
  // Runs on mount and again when the flag changes, so products are fetched as soon as the store
  // allows it, even if that is after the first render.
  useEffect(() => {
    if (canFetch) void dispatch(fetchRecommendations())
  }, [dispatch, canFetch])
}
