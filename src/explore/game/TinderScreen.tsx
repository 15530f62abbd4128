import { useEffect, useEffectEvent } from 'react'
import { Modal, StatusBar, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, Text } from '../../brand_views'
import { logEvent } from '../../core/tracking'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { exploreColors } from '../exploreColors'
import { eventHub } from '../exploreEvents'
import { resetRecommendations } from '../feed/feedActions'
import ultimos_vistos_gray from '../pictures/ultimos_vistos_gray.png'
import { CustomerClustersPicker } from '../profiles/CustomerClustersPicker'
import { fetchCustomerClusters } from '../profiles/profileActions'
import { useFirstLaunch } from '../profiles/useFirstLaunch'
import { useExplore, useExploreDispatch, type ExploreThunk } from '../store/exploreStore'
import { recommendationsActions } from '../store/recommendationsSlice'
import { postExploreInitializationEventToVorla } from '../tracking/collectorEvents'
import { ExploreAnalytics } from '../tracking/ExploreAnalytics'
import type { Flow } from '../tracking/flows'
import type { Decision } from './CardDeck'
import { GuidedTinderSwiper } from './GuidedTinderSwiper'
import { addCardToCart, decideCard, shareProduct } from './tinderActions'
import { TinderSwiper } from './TinderSwiper'
import { useDeal } from './useDeal'
import { useGuidance } from './useGuidance'

const flow: Flow = 'tinder-worlds'

/** The swipe game: products of the customer's profiles, one card at a time. Within a host page it is the cards alone. */
export function TinderScreen({ homePage = false }: { homePage?: boolean }) {
  const customerId = useExplore(({ session }) => session.customerId)
  return <Game key={customerId} homePage={homePage} />
}

function Game({ homePage }: { homePage: boolean }) {
  const firstLaunch = useFirstLaunch()
  useOpening(firstLaunch)
  return (
    <View style={homePage ? { height: 500 } : page}>
      {!homePage && (
        <View style={heading}>
          <StatusBar barStyle="light-content" backgroundColor="#151515" />
          <Text style={question}>É um crush?</Text>
        </View>
      )}
      <Cards homePage={homePage} onReset={firstLaunch.reset} />
      <Modal
        visible={firstLaunch.isShown}
        animationType="fade"
        onRequestClose={() => void firstLaunch.close()}
      >
        <CustomerClustersPicker onClosePress={() => void firstLaunch.close()} />
      </Modal>
    </View>
  )
}

function Cards({ homePage, onReset }: { homePage: boolean; onReset: () => Promise<void> }) {
  const dispatch = useExploreDispatch()
  const { status, data, offset, next, retry } = useDeal()
  const { explained, remember } = useGuidance()
  const cards = {
    data,
    offset,
    onShare: (product: (typeof data)[number]) => dispatch(shareProduct(product, flow)),
    onAddToCart: (product: (typeof data)[number]) => dispatch(addCardToCart(product, flow)),
  }
  function decide(decision: Decision) {
    next()
    return dispatch(decideCard(decision, flow))
  }
  switch (status) {
    case 'noProfile':
      return (
        <ConnectionFailureView
          image={ultimos_vistos_gray}
          title="Atualize seu perfil"
          message="Novos produtos foram adicionados, atualize seu perfil para explorar as novidades"
          retryText="Atualizar"
          onRetry={() => {
            dispatch(recommendationsActions.updateRecommendationsRefreshing(true))
            void onReset()
          }}
        />
      )
    case 'failed':
      return <ConnectionFailureView onRetry={retry} />
    case 'waiting':
      return <LoadingSpinner />
    case 'dealing':
      if (homePage) return <TinderSwiper {...cards} onDecide={next} />
      if (!explained) return <LoadingSpinner />
      return <GuidedTinderSwiper {...cards} explained={explained} onExplained={remember} onDecide={decide} />
  }
}

/** Loads what the game begins with, and leaves nothing of it behind. */
function useOpening({ open, check }: ReturnType<typeof useFirstLaunch>) {
  const dispatch = useExploreDispatch()
  const checkProfiles = useEffectEvent(() => void check())
  const showProfiles = useEffectEvent(() => open())
  useEffect(() => {
    const listening = eventHub.addListener('showPreferencesClick', () => showProfiles())
    void dispatch(fetchCustomerClusters(true))
    checkProfiles()
    dispatch(tellOpening())
    const later = setTimeout(() => dispatch(tellPage()), 1000)
    return () => {
      clearTimeout(later)
      listening.remove()
      dispatch(resetRecommendations())
    }
  }, [dispatch])
}

const tellOpening = (): ExploreThunk => (_dispatch, getState) => {
  logEvent('EXPLORE_VIEW_TINDER')
  postExploreInitializationEventToVorla(getState().session, flow)
}
const tellPage = (): ExploreThunk => (_dispatch, getState) => {
  const state = getState()
  ExploreAnalytics.logAdobePageLoad(state.session.configs.brand, 'Explore:Tinder')
  ExploreAnalytics.logAdobeClusters(state, 'Explore:Tinder')
}

const page: ViewStyle = { flex: 1, backgroundColor: exploreColors.ground }
const heading: ViewStyle = { height: 85, alignItems: 'center', justifyContent: 'center' }
const question: TextStyle = { fontSize: 28, fontWeight: 'bold', textAlign: 'center' }
