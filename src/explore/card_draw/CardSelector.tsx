/*
 * Lets the customer turn over three of nine shuffled cards and reports the highest number. Each
 * turn adds a number to the state; the third blocks further touches, logs the result and starts a
 * short delay before onComplete is called. The cards are drawn once the area has been measured, as
 * their size depends on it.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { logEvent } from '../../core/tracking'
import { exploreColors } from '../exploreColors'
import { shuffle } from '../feed/shuffle'
import { FlipCard } from './FlipCard'

/**
 * The numbers 5 to 20, each once. The best of three different cards is therefore at least 7 and at
 * most 20.
 */
const numbers = Array.from({ length: 16 }, (_, index) => index + 5)

/** Nine cards face down. The customer turns over three, and the highest one counts. */
export function CardSelector({ onComplete }: { onComplete: (best: number) => void }) {
  // Shuffled in the initializer, so the cards stay the same through later renders.
  const [cards] = useState(() => shuffle(numbers).slice(0, 9))
  // Holds different numbers, three at most: the updater in onTurn checks the latest list, so quick
  // touches cannot add a fourth or count a card twice.
  const [turned, setTurned] = useState<number[]>([])
  // The first measurement stays; a later layout does not resize the cards. A width or height of 0
  // counts as 320 or 400.
  const [size, setSize] = useState<ViewStyle>()
  const isDone = turned.length === 3
  // Calls the latest onComplete without being a dependency of the effect, so a new callback from
  // the parent does not restart the delay or log again.
  const finish = useEffectEvent((best: number) => onComplete(best))
  useEffect(() => {
    if (!isDone) return
    const best = Math.max(...turned)
    logEvent('EXPLORE_INITIATED_TINDER', { products_unlock_quantity: best })
    // Leaves the third card on view for 750 ms; unmounting before that cancels the call.
    const later = setTimeout(() => finish(best), 750)
    return () => clearTimeout(later)
  }, [isDone, turned])
  return (
    <View style={page}>
      <ScalableText style={title}>
        Escolha <ScalableText style={{ fontSize: 19, fontWeight: 'bold' }}>3 cartões</ScalableText> e veja
        quantas ofertas consegue liberar
      </ScalableText>
      <View
        testID="cards"
        pointerEvents={isDone ? 'none' : undefined}
        onLayout={({ nativeEvent: { layout } }) =>
          setSize((known) => known ?? sizeIn(layout.width || 320, layout.height || 400))
        }
        style={area}
      >
        {size &&
          cards.map((number, place) => (
            <FlipCard
              key={number}
              number={number}
              name={`Carta ${place + 1}`}
              onTurn={() =>
                setTurned((now) => (now.length < 3 && !now.includes(number) ? [...now, number] : now))
              }
              style={size}
            />
          ))}
      </View>
    </View>
  )
}

/**
 * Makes three rows of three. For 320 by 400 a card is 103.3 wide, so three take 310 and a fourth
 * wraps; its height of 133.3 fills the 400 in three rows. The added 10 is given back as padding,
 * the gap between cards.
 */
const sizeIn = (width: number, height: number): ViewStyle => ({
  width: (width - 40) / 3 + 10,
  height: (height - 30) / 3 + 10,
  paddingHorizontal: 5,
  paddingBottom: 10,
})
const page: ViewStyle = { flex: 1, padding: 5, backgroundColor: exploreColors.ground }
const title: TextStyle = { margin: 16, fontSize: 19, lineHeight: 26, color: '#333333', textAlign: 'center' }
const area: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignContent: 'flex-start',
  justifyContent: 'center',
}
