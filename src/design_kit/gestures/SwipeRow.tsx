import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'
import { Animated, Pressable, View, type StyleProp, type ViewStyle } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import { motion } from '../../platform/motion'
import { usePress } from '../primitives/usePress'

const buttonWidth = 100

/**
 * A row that can be dragged aside to uncover a button on its left or right. It closes before the button acts.
 * Its screen stands in a `GestureHandlerRootView`.
 */
export function SwipeRow({ left, right, isLocked = false, bounces = false, style, children }: SwipeRowProps) {
  const [offset] = useState(() => new Animated.Value(0))
  /** Where the row rests: at 0, or moved aside by a button's width. */
  const [place, setPlace] = useState(0)
  /** The buttons are mounted only while the row is moved aside, so that screen readers don't find what it covers. */
  const [isAside, setAside] = useState(false)
  const within = (distance: number) =>
    Math.max(right ? -buttonWidth : 0, Math.min(left ? buttonWidth : 0, distance))

  function rest(at: number) {
    setPlace(at)
    Animated.spring(offset, { toValue: at, stiffness: 300, damping: 24, ...motion }).start(
      ({ finished }) => finished && setAside(at !== 0),
    )
  }
  /** Hints at the buttons once, unless the customer is faster. */
  const hint = useRef<Animated.CompositeAnimation>(null)
  const isKnown = useRef(false)
  const drag = usePanGesture({
    enabled: !isLocked,
    runOnJS: true,
    testID: isLocked ? undefined : 'swipe',
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onActivate: () => {
      isKnown.current = true
      hint.current?.stop()
      setAside(true)
    },
    onUpdate: ({ translationX }) => offset.setValue(within(place + translationX)),
    onDeactivate: ({ translationX }) => {
      const reached = within(place + translationX)
      rest(Math.abs(reached) > buttonWidth / 2 ? Math.sign(reached) * buttonWidth : 0)
    },
  })

  const showButtons = useEffectEvent(() => {
    if (isKnown.current) return
    const show = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: 300, delay: 200, ...motion })
    const sides = [right && -buttonWidth / 2, left && buttonWidth / 2].filter((side) => side !== undefined)
    hint.current = Animated.sequence([...sides, 0].map(show))
    setAside(true)
    hint.current.start(({ finished }) => finished && setAside(false))
  })
  useEffect(() => {
    if (!bounces) return
    // What the row holds may still be fading in.
    const soon = setTimeout(showButtons, 1000)
    return () => clearTimeout(soon)
  }, [bounces])

  const button = (action: SwipeAction | undefined, side: 'left' | 'right') =>
    isAside &&
    action && (
      <View aria-hidden={!place} style={[behind, { [side]: 0 }]}>
        <ActionButton action={action} isUncovered={place !== 0} onPress={() => rest(0)} />
      </View>
    )
  return (
    <View style={[frame, style]}>
      {button(left, 'left')}
      {button(right, 'right')}
      <GestureDetector gesture={drag} touchAction="pan-y">
        <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>
      </GestureDetector>
    </View>
  )
}
type SwipeRowProps = {
  /** The buttons that a drag to the right and one to the left uncover. */
  left?: SwipeAction
  right?: SwipeAction
  isLocked?: boolean
  /** Shows its buttons for a moment when it appears. */
  bounces?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}
type SwipeAction = {
  content: ReactNode
  backgroundColor?: string
  /** May return a promise. */
  onPress: () => unknown
}

function ActionButton({ action, isUncovered, onPress }: ActionButtonProps) {
  const press = usePress(() => {
    onPress()
    return action.onPress()
  })
  return (
    <Pressable
      accessibilityRole="button"
      tabIndex={isUncovered ? 0 : -1}
      onPress={press}
      style={[face, { backgroundColor: action.backgroundColor }]}
    >
      {action.content}
    </Pressable>
  )
}
type ActionButtonProps = { action: SwipeAction; isUncovered: boolean; onPress: () => void }

const frame: ViewStyle = { overflow: 'hidden' }
const behind: ViewStyle = { position: 'absolute', top: 0, bottom: 0, width: buttonWidth }
const face: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
