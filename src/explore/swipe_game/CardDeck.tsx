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

/** Deals products as a stack of cards with four buttons below. Its owner moves `offset` on after each decision. */
export function CardDeck(props: CardDeckProps) {
  const { look = gameLook(osName), Face = TinderCardFace } = props
  const { data, offset, isBooks, onDecide, onShare, onAddToCart, onPressButton, onDragChange } = props
  const [height, setHeight] = useState(0)
  /** Where the card went that was decided last. */
  const [lastWay, setLastWay] = useState<Way>()
  const [lastMove, setLastMove] = useState<keyof DeckLook['pauses']>('button')
  // The next card has to arrive on top before it can be decided.
  const [isReady] = useState(() => gate(200))
  const [mayAct, setMayAct] = useState(gates)
  const item = data[offset]
  const [shown, setShown] = useState(offset)
  if (offset !== shown) {
    setShown(offset)
    // A card that was taken back is on its way to its place.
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
  // The last decided card stays until the next decision, on its way out of sight.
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
    /** Books have a sign of their own for a like, and a synopsis to open. */
    isBooks?: boolean
    onDecide: (decision: Decision) => void
    /** Hears of each press, also of one that comes too early to decide. */
    onPressButton?: (action: CardAction, item?: ExploreProduct) => void
    onDragChange?: (isDragged: boolean) => void
  }
/** Another way to lie and move, and to show a product. */
export type DeckFace = { look?: DeckLook; Face?: ComponentType<CardFaceProps> }
export type DealtCards = {
  data: ExploreProduct[]
  /** Which of them lies on top. */
  offset: number
  onShare: (product: ExploreProduct) => void
  onAddToCart: (product: ExploreProduct) => void
}

/** A second tap on the same card shares and buys nothing more. */
const gates = () => ({ share: gate(), addCart: gate() })

const area: ViewStyle = { flex: 1, overflow: 'hidden' }
