import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import { motion } from '../../platform/motion'
import { offsetAt, type DeckLook } from './stackPlaces'

export type Way = 'like' | 'dislike'
const sides: Record<Way, number> = { like: 1, dislike: -1 }

/** A card of the stack. A drag that goes far enough decides it. `thrown` moves it out of sight. */
export function TinderCard(props: TinderCardProps) {
  const { look, children, maxHeight, cardOrder, pause, thrown, onDecide, onDrag, onDragCancelled } = props
  const { width } = useWindowDimensions()
  const height = maxHeight * 0.9
  const [aside] = useState(() => new Animated.Value(0))
  const [place] = useState(() => new Animated.Value(Math.max(0, cardOrder)))
  const away = Math.max(500, width + 40)
  const decidesAt = width * look.decidesAt

  const restack = useEffectEvent((order: number) => {
    const { delay, duration } = look.places[order]!
    Animated.timing(place, { toValue: order, delay: pause + delay, duration, ...motion }).start()
  })
  useEffect(() => {
    if (cardOrder >= 0) restack(cardOrder)
  }, [cardOrder])
  /** The finger may still be dragging a card that is already decided. */
  const isDecided = useRef(false)
  useEffect(() => {
    isDecided.current = Boolean(thrown)
    const flight = Animated.timing(aside, {
      toValue: thrown ? sides[thrown] * away : 0,
      duration: 250,
      ...motion,
    })
    flight.start()
    return () => flight.stop()
  }, [aside, away, thrown])

  const decide = (way: Way) => (isDecided.current = onDecide(way))
  const drag = usePanGesture({
    testID: cardOrder === 0 ? 'card-drag' : undefined,
    runOnJS: true,
    enabled: cardOrder === 0,
    activeOffsetX: [-10, 10],
    onActivate: onDrag,
    onUpdate: ({ translationX }) => {
      if (isDecided.current) return
      aside.setValue(translationX)
      if (Math.abs(translationX) > decidesAt) decide(translationX > 0 ? 'like' : 'dislike')
    },
    onDeactivate: ({ translationX, velocityX }) => {
      if (isDecided.current) return
      // A quick swipe counts as far as its speed would carry the card.
      const reached = translationX + velocityX * 0.15
      if (Math.abs(reached) > 250 && decide(reached > 0 ? 'like' : 'dislike')) return
      Animated.spring(aside, { toValue: 0, friction: 7, tension: 200, ...motion }).start()
      onDragCancelled()
    },
  })

  const orders = look.places.map((_place, order) => order)
  const along = (valueAt: (order: number) => number) =>
    place.interpolate({ inputRange: orders, outputRange: orders.map(valueAt) })
  const scaleAt = (order: number) => look.places[order]!.scale
  const verdict = (way: Way) => ({
    opacity: aside.interpolate({
      inputRange: way === 'like' ? [0, 120] : [-120, 0],
      outputRange: way === 'like' ? [0, 0.8] : [0.8, 0],
      extrapolate: 'clamp',
    }),
  })
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <Animated.View
        testID={cardOrder === 0 ? 'card-on-top' : undefined}
        aria-hidden={cardOrder !== 0}
        pointerEvents={cardOrder === 0 ? 'auto' : 'none'}
        style={[
          card,
          {
            width: width - look.gap,
            height,
            zIndex: 10 - cardOrder,
            opacity: along((order) => look.places[order]!.opacity),
            transform: [
              { translateX: aside },
              { translateY: along((order) => offsetAt(order, scaleAt(order), height)) },
              { scale: along(scaleAt) },
              {
                rotate: aside.interpolate({ inputRange: [-width, width], outputRange: ['-10deg', '10deg'] }),
              },
            ],
          },
        ]}
      >
        {children}
        {cardOrder <= 0 &&
          (['like', 'dislike'] as const).map((way) => (
            <Animated.View key={way} pointerEvents="none" style={[veil, verdict(way)]}>
              <Animated.Image source={globalThis.assets[way]} style={sign} />
            </Animated.View>
          ))}
      </Animated.View>
    </GestureDetector>
  )
}
type TinderCardProps = {
  look: DeckLook
  /** The card's content. */
  children: ReactNode
  /** The height of the stack. */
  maxHeight: number
  /** The card's position in the stack: 0 on top, and -1 once it is decided. */
  cardOrder: number
  /** How long the card waits before it moves up, in ms. */
  pause: number
  /** The decision, for a card that is decided: it leaves by that side. */
  thrown?: Way
  /** Returns whether the decision counts. */
  onDecide: (way: Way) => boolean
  onDrag: () => void
  onDragCancelled: () => void
}

const card: ViewStyle = { position: 'absolute', alignSelf: 'center', top: 0 }
const veil: ViewStyle = {
  ...StyleSheet.absoluteFill,
  borderRadius: 10,
  backgroundColor: 'white',
  alignItems: 'center',
  justifyContent: 'center',
}
const sign = { width: 100, height: 100 }
