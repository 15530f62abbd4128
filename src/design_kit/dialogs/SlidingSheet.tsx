import { createContext, useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import {
  Animated,
  Easing,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { ReadableStatusBar, useBackKey } from '../../core/shell'
import { motion } from '../../platform/motion'
import { useSwipe, type SwipeDirection } from './useSwipe'

const duration = 300
/** Where the content waits off the screen, in widths and heights of the window. */
const outside = {
  slideInUp: { x: 0, y: 1 },
  slideOutDown: { x: 0, y: 1 },
  slideInRight: { x: 1, y: 0 },
  slideOutRight: { x: 1, y: 0 },
}

/** The position of the surrounding sheet's content, for handles that drag it. */
export const SheetPlace = createContext<Animated.ValueXY | null>(null)

/** The moving part of a `SlidingLayer`, and the dimmed screen behind it. */
export function SlidingSheet(props: SlidingSheetProps) {
  const { visible, animationIn = 'slideInUp', animationOut = 'slideOutDown', onBack, onGone, ...rest } = props
  const { swipeDirection, onSwipe, onBackdropPress, backdropOpacity = 0.5, whole, style, children } = rest
  const { width, height } = useWindowDimensions()
  const away = ({ x, y }: { x: number; y: number }) => ({ x: x * width, y: y * height })
  const [place] = useState(() => new Animated.ValueXY(away(outside[animationIn])))
  const [shade] = useState(() => new Animated.Value(0))

  const slide = useEffectEvent((to: 'in' | 'out') => {
    const timing = { duration, easing: Easing.out(Easing.cubic), ...motion }
    Animated.parallel([
      Animated.timing(place, {
        toValue: to === 'in' ? { x: 0, y: 0 } : away(outside[animationOut]),
        ...timing,
      }),
      Animated.timing(shade, { toValue: to === 'in' ? backdropOpacity : 0, ...timing }),
    ]).start()
  })
  const leave = useEffectEvent(onGone)
  useEffect(() => {
    slide(visible ? 'in' : 'out')
    if (visible) return
    // A timer, since a phone may not report the end of an animation, and this layer would go on taking every touch.
    const leaving = setTimeout(() => leave(), duration)
    return () => clearTimeout(leaving)
  }, [visible])

  useBackKey(() => onBack?.(), visible)

  const swipe = useSwipe(place, visible ? swipeDirection : null, onSwipe)
  return (
    <View style={[fill, { pointerEvents: visible ? 'auto' : 'none' }]}>
      <Animated.View style={[fill, { backgroundColor: 'black', opacity: shade }]}>
        <Pressable accessible={false} tabIndex={-1} onPress={onBackdropPress} style={fill} />
      </Animated.View>
      <GestureDetector gesture={swipe}>
        <Animated.View
          style={[
            whole ? fill : centred,
            visible && besides.open,
            style,
            { transform: place.getTranslateTransform() },
          ]}
        >
          {whole && visible && <ReadableStatusBar isDialog on={StyleSheet.flatten(style)?.backgroundColor} />}
          <SheetPlace value={place}>{children}</SheetPlace>
        </Animated.View>
      </GestureDetector>
    </View>
  )
}
export type SlidingSheetProps = {
  visible: boolean
  animationIn?: 'slideInUp' | 'slideInRight'
  animationOut?: 'slideOutDown' | 'slideOutRight'
  onBack?: () => void
  onGone: () => void
  swipeDirection?: SwipeDirection | null
  onSwipe?: (() => void) | null
  onBackdropPress?: () => void
  backdropOpacity?: number
  /** Whether the content fills the screen. Else it stands in the middle at its own size, or where `style` puts it. */
  whole?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const fill: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }
const centred: ViewStyle = { ...fill, justifyContent: 'center', padding: 20 }
/** Lets a press beside the content through. A browser applies `box-none` only from a style sheet. */
const besides = StyleSheet.create({ open: { pointerEvents: 'box-none' } })
