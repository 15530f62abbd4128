import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { Animated, Pressable, View, type StyleProp, type ViewStyle } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import { motion } from '../../platform/motion'

const buttonWidth = 100

/**
 * A row that can be dragged aside to uncover a button on its left or right. It closes before the button acts.
 * Its screen stands in a `GestureHandlerRootView`.
 */
export function SwipeRow({ left, right, isLocked = false, bounces = false, style, children }: SwipeRowProps) {
  const [offset] = useState(() => new Animated.Value(0))
  /** Where the row rests: at 0, or moved aside by a button's width. */
  const [place, setPlace] = useState(0)
  const within = (distance: number) =>
    Math.max(right ? -buttonWidth : 0, Math.min(left ? buttonWidth : 0, distance))

  function rest(at: number) {
    setPlace(at)
    Animated.spring(offset, { toValue: at, stiffness: 300, damping: 24, ...motion }).start()
  }
  const drag = usePanGesture({
    enabled: !isLocked,
    runOnJS: true,
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onUpdate: ({ translationX }) => offset.setValue(within(place + translationX)),
    onDeactivate: ({ translationX }) => {
      const reached = within(place + translationX)
      rest(Math.abs(reached) > buttonWidth / 2 ? Math.sign(reached) * buttonWidth : 0)
    },
  })

  const showButtons = useEffectEvent(() => {
    const show = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: 300, delay: 200, ...motion })
    const sides = [right && -buttonWidth / 2, left && buttonWidth / 2].filter((side) => side !== undefined)
    Animated.sequence([...sides, 0].map(show)).start()
  })
  useEffect(() => {
    if (bounces) showButtons()
  }, [bounces])

  const button = (action: SwipeAction | undefined, side: 'left' | 'right', isOpen: boolean) =>
    action && (
      <Pressable
        accessibilityRole="button"
        accessibilityElementsHidden={!isOpen}
        onPress={() => {
          rest(0)
          action.onPress()
        }}
        style={[behind, { [side]: 0, backgroundColor: action.backgroundColor }]}
      >
        {action.content}
      </Pressable>
    )
  return (
    <View style={[frame, style]}>
      {button(left, 'left', place > 0)}
      {button(right, 'right', place < 0)}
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
type SwipeAction = { content: ReactNode; backgroundColor?: string; onPress: () => void }

const frame: ViewStyle = { overflow: 'hidden' }
const behind: ViewStyle = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  width: buttonWidth,
  alignItems: 'center',
  justifyContent: 'center',
}
