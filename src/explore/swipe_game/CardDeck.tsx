import { useState, type ComponentType } from 'react'
import { View, type ViewStyle } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { gate } from '../../core/timing'
import { osName } from '../../platform/os'
import type { ExploreProduct } from '../store/records'
import { CardButtons, type CardAction } from './CardButtons'
import { gameLook, stackSize, type DeckLook } from './stackPlaces'
import { TinderCard, type Way } from './TinderCard'
import { TinderCardFace, type CardFaceProps } from './TinderCardFace'

/** A decided card; `withScroll` tells that it was dragged. */
export type Decision = { way: Way; index: number; item: ExploreProduct; isLast: boolean; withScroll: boolean }

/** Shows products as a stack of cards with four buttons below. The caller increases `offset` after each decision. */
export function CardDeck(props: CardDeckProps) {
  const { look = gameLook(osName), Face = TinderCardFace } = props
  const { data, offset, isBooks, onDecide, onShare, onAddToCart, onPressButton, onDragChange } = props
  const [height, setHeight] = useState(0)
  /** The last decision, which tells the side that its card leaves by. */
  const [lastWay, setLastWay] = useState<Way>()
  const [lastMove, setLastMove] = useState<keyof DeckLook['pauses']>('button')
  // Ignores decisions until the next card has reached the top.
  const [isReady] = useState(() => gate(200))
  const [mayAct, setMayAct] = useState(gates)
  const item = data[offset]
  const [shown, setShown] = useState(offset)
  if (offset !== shown) {
    setShown(offset)
    // A decision was undone, so its card moves back to the top.
    if (offset < shown) setLastWay(undefined)
  }

  function decide(way: Way, withScroll: boolean) {
    if (!item || !isReady()) return false
    setLastWay(way)
    setLastMove(withScroll ? 'drag' : 'button')
    setMayAct(gates)
    onDragChange?.(false)
    onDecide({ way, index: offset, item, isLast: offset === data.length - 1, withScroll })
    return true
  }
  function press(action: CardAction) {
    onPressButton?.(action, item)
    if (!item) return
    if (action === 'like' || action === 'dislike') decide(action, false)
    else if (mayAct[action]()) (action === 'share' ? onShare : onAddToCart)(item)
  }
  // The last decided card stays mounted until the next decision, since it is still moving out of sight.
  const first = lastWay ? Math.max(0, offset - 1) : offset
  return (
    <GestureHandlerRootView style={area}>
      <View
        testID="card-stack"
        style={{ flex: 4 }}
        onLayout={({ nativeEvent }) => setHeight((known) => known || nativeEvent.layout.height || 300)}
      >
        {height > 0 &&
          data.slice(first, offset + stackSize).map((product, position) => {
            const cardOrder = first + position - offset
            return (
              <TinderCard
                key={`${product.prodId}-${first + position}`}
                look={look}
                maxHeight={height}
                cardOrder={cardOrder}
                pause={look.pauses[lastMove]}
                thrown={cardOrder < 0 ? lastWay : undefined}
                onDecide={(way) => decide(way, true)}
                onDrag={() => onDragChange?.(true)}
                onDragCancelled={() => onDragChange?.(false)}
              >
                <Face
                  product={product}
                  cardOrder={cardOrder}
                  hasSummary={Boolean(isBooks && product.description)}
                />
              </TinderCard>
            )
          })}
      </View>
      <View style={{ flex: 1.2 }}>
        {height > 0 && data.length > 0 && <CardButtons isBooks={isBooks} onPress={press} />}
      </View>
    </GestureHandlerRootView>
  )
}
type CardDeckProps = DealtCards &
  DeckFace & {
    /** Books have an icon of their own for a like, and a synopsis. */
    isBooks?: boolean
    onDecide: (decision: Decision) => void
    /** Called for each press, also for one that is ignored because it comes too early. */
    onPressButton?: (action: CardAction, item?: ExploreProduct) => void
    onDragChange?: (isDragged: boolean) => void
  }
/** For a deck with its own look, animations and cards. */
export type DeckFace = { look?: DeckLook; Face?: ComponentType<CardFaceProps> }
export type DealtCards = {
  data: ExploreProduct[]
  /** The index of the top card. */
  offset: number
  onShare: (product: ExploreProduct) => void
  onAddToCart: (product: ExploreProduct) => void
}

/** Throttles for the buttons: a double tap shares or buys only once. */
const gates = () => ({ share: gate(), addCart: gate() })

const area: ViewStyle = { flex: 1, overflow: 'hidden' }
