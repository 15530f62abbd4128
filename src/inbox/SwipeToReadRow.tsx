import { useState, type ReactNode } from 'react'
import { Animated, Pressable, type TextStyle, type ViewStyle } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import { Text } from '../brand_views'
import { Svg, useTheme, View } from '../design_kit'
import { motion } from '../platform/motion'

const actionWidth = 96

/** A row that can be dragged to the left to uncover an action. A row that was read stays in place. */
export function SwipeToReadRow({ rowText, isRead, onPress, children }: SwipeToReadRowProps) {
  const { color, brand } = useTheme()
  const [offset] = useState(() => new Animated.Value(0))
  const [open, setOpen] = useState(false)

  function snap(toOpen: boolean) {
    setOpen(toOpen)
    const toValue = toOpen ? -actionWidth : 0
    Animated.spring(offset, { toValue, stiffness: 300, damping: 24, ...motion }).start()
  }
  const start = open ? -actionWidth : 0
  const drag = usePanGesture({
    enabled: !isRead,
    runOnJS: true,
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onUpdate: ({ translationX }) => offset.setValue(Math.min(0, start + translationX)),
    onDeactivate: ({ translationX }) => snap(start + translationX < -actionWidth / 2),
  })
  function act() {
    snap(false)
    onPress()
  }

  return (
    <View style={[frame, { backgroundColor: color.primary[brand] }]}>
      <Pressable accessibilityRole="button" accessibilityElementsHidden={!open} onPress={act} style={action}>
        <Svg image="icon-check" fill="white" width={25} height={25} />
        <Text style={label}>{rowText}</Text>
      </Pressable>
      <GestureDetector gesture={drag}>
        <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>
      </GestureDetector>
    </View>
  )
}
type SwipeToReadRowProps = { rowText: string; isRead: boolean; onPress: () => void; children: ReactNode }

const frame: ViewStyle = { borderRadius: 4, overflow: 'hidden' }
const action: ViewStyle = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  right: 0,
  width: actionWidth,
  alignItems: 'center',
  justifyContent: 'center',
}
const label: TextStyle = { color: 'white', fontSize: 16, textAlign: 'center' }
