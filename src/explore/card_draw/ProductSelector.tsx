/*
 * Lets the customer judge the deck card by card and keeps track of the place in it. `top` is an
 * index into the product list and counts down to 0, while the swiper gets the list reversed and
 * counts up. Each judgement moves the local state on, is reported, and goes to `onKeep` to be
 * saved. Judging index 0 completes the game, upon which the parent shows the next step.
 */
import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { StatusBar } from '../../platform/StatusBar'
import { exploreColors } from '../exploreColors'
import type { Decision } from '../swipe_game/CardDeck'
import { GuidedTinderSwiper } from '../swipe_game/GuidedTinderSwiper'
import type { DeckLook } from '../swipe_game/stackPlaces'
import type { TinderData } from '../swipe_game/TinderStorage'
import { useGuidance } from '../swipe_game/useGuidance'
import { useExploreDispatch } from '../store/exploreStore'
import { useTellView } from '../tracking/useTellView'
import { FindFace } from './FindFace'
import { addFindToCart, shareFind, tellJudgement } from './findActions'

/** The day's products to like or dislike, from the last one of the list to the first. */
export function ProductSelector({ game, onKeep }: ProductSelectorProps) {
  const { products } = game
  const dispatch = useExploreDispatch()
  const { explained, remember } = useGuidance()
  // `game` only gives the starting values, so a half-judged deck continues where it stopped. After
  // that the local state leads, and the next card needn't wait for the storage. `??` matters here:
  // a saved index of 0 means one card is left and must not start the deck again.
  const [{ top, liked }, setJudged] = useState({
    top: game.productIndex ?? products.length - 1,
    liked: game.likedProductsIndexes,
  })
  useTellView('EXPLORE_VIEW_TINDER')

  async function judge(decision: Decision) {
    // The indexes refer to the list in its saved order, not to the reversed one that the swiper
    // gets; `LikedTodayList` looks them up in that same list.
    const likes = decision.way === 'like' ? [...liked, top] : liked
    setJudged({ top: top - 1, liked: likes })
    dispatch(tellJudgement(decision))
    // `top` is still the card just judged, because the new state only arrives with the next
    // render. With three products, liking the first card saves index 1 and likes [2]; judging the
    // last one saves index -1 and marks the game as completed.
    const values = { productIndex: top - 1, likedProductsIndexes: likes, isTinderCompleted: top === 0 }
    // Lets the last card leave the screen before the next step shows.
    void onKeep(values, top === 0 ? 250 : 0)
    // The swiper gets its answer without waiting for the saving or the pause.
    return true
  }
  // The offset is the number of cards already judged. With four products and `top` at 2 it is 4 -
  // 1 - 2 = 1, and place 1 of the reversed list is again product 2. Changing only one of the two
  // directions would show one product and save another.
  return (
    <View style={{ flex: 1, backgroundColor: exploreColors.ground }}>
      <StatusBar barStyle="light-content" />
      <Counter left={top + 1} />
      {explained ? (
        <GuidedTinderSwiper
          data={products.toReversed()}
          offset={products.length - 1 - top}
          look={look}
          Face={FindFace}
          explained={explained}
          onExplained={remember}
          onDecide={judge}
          onShare={(product) => dispatch(shareFind(product))}
          onAddToCart={(product) => dispatch(addFindToCart(product))}
        />
      ) : (
        <LoadingSpinner />
      )}
    </View>
  )
}
type ProductSelectorProps = {
  game: TinderData
  /** Saves the decisions. The game goes on after the pause. */
  onKeep: (values: Partial<TinderData>, pause?: number) => Promise<void>
}

/**
 * With 0 left it shows no text, but its fixed height stays, so the deck doesn't jump while the
 * last card leaves.
 */
function Counter({ left }: { left: number }) {
  return (
    <View style={counter}>
      {left === 1 && <ScalableText style={[words, number, { fontSize: 32 }]}>Último produto!</ScalableText>}
      {left > 1 && (
        <ScalableText style={words}>
          Restam <ScalableText style={number}>{left}</ScalableText> produtos
        </ScalableText>
      )}
    </View>
  )
}

/**
 * Each place is 0.1 smaller than the one before it, from 1 down to 0.6, and the fifth is fully
 * transparent.
 */
const look: DeckLook = {
  places: [
    { opacity: 1, scale: 1, delay: 0, duration: 100 },
    { opacity: 1, scale: 0.9, delay: 150, duration: 100 },
    { opacity: 0.7, scale: 0.8, delay: 300, duration: 100 },
    { opacity: 0.4, scale: 0.7, delay: 450, duration: 100 },
    { opacity: 0, scale: 0.6, delay: 0, duration: 100 },
  ],
  decidesAt: 0.6,
  gap: 25,
  pauses: { drag: 200, button: 200 },
}
const counter: ViewStyle = { height: 70, alignItems: 'center', justifyContent: 'center' }
const words: TextStyle = { fontSize: 22, color: '#333333' }
const number: TextStyle = { fontSize: 41, fontWeight: 'bold' }
