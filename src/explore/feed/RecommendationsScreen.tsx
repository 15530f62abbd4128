import { useEffect, useEffectEvent, useState } from 'react'
import { Modal, StatusBar, useWindowDimensions, View } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { appEvents } from '../../core/events'
import { useCustomerChange } from '../../core/session'
import { gate } from '../../core/timing'
import { logEvent, pfmParams, trackAppsFlyerEventViewProductList } from '../../core/tracking'
import { LongList } from '../../design_kit'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { eventHub } from '../exploreEvents'
import { exploreColors } from '../exploreColors'
import { TinderScreen } from '../game/TinderScreen'
import { ImageButton } from '../ImageButton'
import profile_gray from '../pictures/profile_gray.png'
import ultimos_vistos_gray from '../pictures/ultimos_vistos_gray.png'
import { ExploreButton } from '../products/ExploreButton'
import { ExploreProductCell } from '../products/ExploreProductCell'
import { addOrRemoveProductToWishlist, markProduct } from '../products/favourites'
import { LastViewedProducts } from '../products/lastViewed'
import { openProductPage } from '../products/openProduct'
import { CustomerClustersOnboarding } from '../profiles/CustomerClustersOnboarding'
import { fetchCustomerClusters } from '../profiles/profileActions'
import { useFirstLaunch } from '../profiles/useFirstLaunch'
import { customerActions } from '../store/customerSlice'
import { useExplore, useExploreDispatch, type ExploreThunk } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'
import { recommendationsActions } from '../store/recommendationsSlice'
import { postExploreInitializationEventToVorla } from '../tracking/collectorEvents'
import { ExploreAnalytics } from '../tracking/ExploreAnalytics'
import { recommendationVendor } from '../vendor/recommendationVendor'
import { fetchRecommendations } from './feedActions'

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
  const firstLaunch = useFirstLaunch()
  const feed = useExplore((state) => state.recommendations)
  const canFetch = useExplore(({ customer }) => customer.canFetchRecommendations)
  useOpening(firstLaunch, homePage)
  useSeen(feed.recommendations)
  useEffect(() => {
    if (canFetch) void dispatch(fetchRecommendations())
  }, [dispatch, canFetch])
  const hasNoProfile = feed.isRecommendationsEnd && !feed.recommendations.length
  const askForProfiles = useEffectEvent(() => void firstLaunch.reset())
  useEffect(() => {
    if (hasNoProfile) askForProfiles()
  }, [hasNoProfile])

  const content = () => {
    if (hasNoProfile) {
      return (
        <ConnectionFailureView
          image={ultimos_vistos_gray}
          title="Atualize seu perfil"
          message="Novos produtos foram adicionados, atualize seu perfil para explorar as novidades"
          retryText="Atualizar"
          onRetry={() => void firstLaunch.reset()}
        />
      )
    }
    if (feed.showRecommendationsLoadingSpinner) return <LoadingSpinner />
    if (feed.recommendations.length)
      return <ProductGrid homePage={homePage} onShowProfiles={firstLaunch.open} />
    if (homePage || firstLaunch.isShown) return null
    return <ConnectionFailureView onRetry={() => dispatch(loadAgain())} />
  }
  return (
    <View style={{ flex: 1, padding: homePage ? 0 : 8, backgroundColor: exploreColors.ground }}>
      <StatusBar barStyle="light-content" backgroundColor={BrandManager.colors.primary} />
      {content()}
      <Modal
        visible={firstLaunch.isShown}
        animationType="fade"
        onRequestClose={() => void firstLaunch.close()}
      >
        <CustomerClustersOnboarding onClosePress={() => void firstLaunch.close()} />
      </Modal>
    </View>
  )
}

function ProductGrid({ homePage, onShowProfiles }: { homePage: boolean; onShowProfiles: () => void }) {
  const dispatch = useExploreDispatch()
  const { recommendations, isRecommendationsRefreshing } = useExplore((state) => state.recommendations)
  const { width, height } = useWindowDimensions()
  const [mayOpen] = useState(() => gate())
  return (
    <LongList
      testID="recommendations"
      numColumns={2}
      data={recommendations}
      keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
      renderItem={({ item, index }) => (
        <ExploreProductCell
          product={item}
          imageSize={width / (width < height ? 2 : 4) - 30}
          onPress={() => mayOpen() && dispatch(openFromFeed(item, index))}
          onPressFavorite={() => dispatch(addOrRemoveProductToWishlist(item))}
        />
      )}
      ListHeaderComponent={homePage ? <Header onShowProfiles={onShowProfiles} /> : null}
      ListFooterComponent={<Footer />}
      refreshing={isRecommendationsRefreshing}
      onRefresh={() => dispatch(refresh())}
      onEndReached={homePage ? undefined : () => void dispatch(fetchRecommendations())}
      onEndReachedThreshold={0.1}
    />
  )
}

const Header = ({ onShowProfiles }: { onShowProfiles: () => void }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', padding: 10 }}>
    <ScalableText style={{ flex: 1, fontSize: 18, fontWeight: 'bold' }}>
      produtos que você gosta!
    </ScalableText>
    <ImageButton source={profile_gray} label="Meu perfil" onPress={onShowProfiles} />
  </View>
)

function Footer() {
  const dispatch = useExploreDispatch()
  const { isRecommendationsEnd, errorOnFetchRecommendations } = useExplore((state) => state.recommendations)
  if (isRecommendationsEnd) return <View style={{ height: 10 }} />
  return (
    <View style={{ height: 60, justifyContent: 'center' }}>
      {errorOnFetchRecommendations && !BrandManager.isOvra ? (
        <ExploreButton title="Carregar mais produtos" onPress={() => dispatch(loadMore())} />
      ) : (
        <LoadingSpinner size="small" color={BrandManager.colors.primary} />
      )}
    </View>
  )
}

/** Loads what the feed begins with, and hears of what happens to it elsewhere. */
function useOpening({ open, check }: ReturnType<typeof useFirstLaunch>, homePage: boolean) {
  const dispatch = useExploreDispatch()
  const begin = useEffectEvent(() => {
    dispatch(loadFeed())
    void check()
    dispatch(tellOpening())
  })
  const showProfiles = useEffectEvent(() => open())
  useEffect(() => {
    begin()
    const listening = [
      eventHub.addListener('showPreferencesClick', () => showProfiles()),
      appEvents.addListener('productRemovedFromWishlist', ({ prodId }) =>
        dispatch(markProduct(prodId, false)),
      ),
      ...(homePage ? [eventHub.addListener('homeEndReached', () => dispatch(loadFeed()))] : []),
    ]
    const later = homePage ? undefined : setTimeout(() => dispatch(tellPage()), 1000)
    return () => {
      clearTimeout(later)
      for (const one of listening) one.remove()
    }
  }, [dispatch, homePage])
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

/** The profiles come first, then the products. */
const loadFeed = (): ExploreThunk => (dispatch, getState) =>
  void dispatch(
    getState().customer.savedCustomerClustersIds.length
      ? fetchRecommendations()
      : fetchCustomerClusters(true),
  )
const loadAgain = (): ExploreThunk => (dispatch) => {
  dispatch(recommendationsActions.updateRecommendationsLoadingSpinner(true))
  dispatch(loadFeed())
}
const loadMore = (): ExploreThunk => (dispatch) => {
  dispatch(recommendationsActions.updateErrorOnFetchRecommendations(false))
  dispatch(loadFeed())
}
const refresh = (): ExploreThunk => (dispatch) => {
  dispatch(customerActions.resetCustomerToRefresh())
  dispatch(recommendationsActions.resetRecommendationsToRefresh())
  dispatch(recommendationsActions.updateRecommendationsRefreshing(true))
  void dispatch(fetchCustomerClusters(true))
}
const openFromFeed =
  (product: ExploreProduct, index: number): ExploreThunk =>
  (_dispatch, getState) => {
    const { configs, customerId } = getState().session
    const picked = pfmParams('favoritos', 'Explore', 'Vitrine', index + 1, 'Favoritos')
    void openProductPage(configs.brand, product, picked)
    LastViewedProducts.addProductId(product.prodId, customerId)
    logEvent('EXPLORE_VIEW_FOR_YOU_PRODUCT_SELECTED', { productId: product.prodId })
  }
const tellOpening = (): ExploreThunk => (_dispatch, getState) => {
  logEvent('EXPLORE_VIEW_RECOMENDATION')
  postExploreInitializationEventToVorla(getState().session, 'product-feed')
}
const tellPage = (): ExploreThunk => (_dispatch, getState) => {
  const state = getState()
  ExploreAnalytics.logAdobePageLoad(state.session.configs.brand, 'Explore:RecommendationList')
  ExploreAnalytics.logAdobeClusters(state, 'Explore:RecommendationList')
}
