/*
 * Turns a card over with two sides laid on top of each other and rotated by one shared animated
 * value. A press marks the card as turned, starts the animation and tells the parent, in that
 * order. Nothing turns it back: a new card needs a new mount.
 */
import { useState } from 'react'
import { Animated, Easing, Pressable, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { motion } from '../../platform/motion'
import { raised } from '../../platform/raised'
import { exploreColors } from '../exploreColors'

/** A card that lies face down until a tap turns it over, once. */
export function FlipCard({ number, name, onTurn, style }: FlipCardProps) {
  const [isTurned, setTurned] = useState(false)
  // The initialiser creates the value on the first render only; a new one on each render would
  // lose the running turn. 0 is face down, 1 is turned.
  const [turn] = useState(() => new Animated.Value(0))
  function press() {
    if (isTurned) return
    // Set when the turn starts, not when it ends, so a later tap within the 500 ms is already
    // ignored.
    setTurned(true)
    Animated.timing(turn, {
      toValue: 1,
      duration: 500,
      easing: Easing.out(Easing.ease),
      ...motion,
    }).start()
    // Runs while the card is still turning, so a parent that wants the number to be seen has to
    // wait by itself.
    onTurn()
  }
  // Both sides rotate by 180 degrees together. At 0.5 the front is at 90 degrees and the back at
  // 270, both edge-on; beyond that the hidden back faces swap which side shows.
  const side = (from: string, to: string) => ({
    transform: [
      { perspective: 1000 },
      { rotateY: turn.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) },
    ],
  })
  // The label gives the number away only after the turn, so a screen reader can't tell the cards
  // apart beforehand.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isTurned ? `${number} ofertas` : name}
      onPress={press}
      style={style}
    >
      <Animated.View style={[face, { backgroundColor: 'white' }, side('0deg', '180deg')]}>
        <ScalableText style={[ink, { fontSize: 50, color: exploreColors.yellow }]}>?</ScalableText>
      </Animated.View>
      <Animated.View style={[face, behind, side('180deg', '360deg')]}>
        <ScalableText style={[ink, { fontSize: 40 }]}>{number}</ScalableText>
        <ScalableText style={{ color: 'white', fontSize: 16 }}>Ofertas</ScalableText>
      </Animated.View>
    </Pressable>
  )
}
type FlipCardProps = { number: number; name: string; onTurn: () => void; style?: ViewStyle }

const face: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 7.5,
  backfaceVisibility: 'hidden',
  ...raised(2),
}
/** The side with the number, inside the card's padding. */
const behind: ViewStyle = {
  ...StyleSheet.absoluteFill,
  marginHorizontal: 5,
  marginBottom: 10,
  backgroundColor: exploreColors.yellow,
}
const ink: TextStyle = { color: 'white', fontWeight: 'bold' }
