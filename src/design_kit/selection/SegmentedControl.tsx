/*
 * Draws segments in a row with a white mark behind the selected one. The first layout gives the
 * track's size, from which the width of the mark and its place follow. A press selects the segment
 * at once, starts the slide, and calls `onChange` when the slide has finished. The component keeps
 * the selection itself, so a later change of `selectedIndex` doesn't move it.
 */
import { useState } from 'react'
import {
  Animated,
  Easing,
  Pressable,
  View,
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { motion } from '../../platform/motion'
import { Text } from '../primitives/Text'

/** A few choices side by side, of which one holds. A mark slides under the one that is pressed, and then it counts. */
export function SegmentedControl(props: SegmentedControlProps) {
  const { values, disable, onChange, selectedIndex = 0, offsetHeight = 3, style } = props
  const { segmentControlStyle, activeSegmentStyle, selectedTextStyle, unSelectedTextStyle } = props
  const [selected, setSelected] = useState(selectedIndex)
  // Undefined until the first layout; until then the mark isn't drawn.
  const [track, setTrack] = useState<Pick<LayoutRectangle, 'width' | 'height'>>()
  const [place] = useState(() => new Animated.Value(0))
  // The inset is taken off at both ends: a track of 306 with an inset of 3 and three values gives
  // 100.
  const width = track ? (track.width - 2 * offsetHeight) / values.length : 0

  // Here index 2 slides to 100 * 2 + 3 = 203, so the mark ends at 303, 3 short of the edge.
  // `segment` is a parameter because `measure` needs the new width before the state holds it.
  const slideTo = (index: number, segment: number, slide: Slide) =>
    Animated.timing(place, { ...slide, toValue: segment * index + offsetHeight, ...motion })

  // Runs again whenever the layout changes, which moves the mark to fit the new width.
  function measure({ width: wide, height }: LayoutRectangle) {
    setTrack({ width: wide, height })
    slideTo(selected, (wide - 2 * offsetHeight) / values.length, { duration: 100 }).start()
  }
  function press(index: number) {
    // The text style and `aria-checked` change now, ahead of the mark and of `onChange`.
    setSelected(index)
    // The next press may interrupt the animation, and then this choice doesn't count.
    slideTo(index, width, onPress).start(({ finished }) => finished && onChange(index))
  }

  return (
    <View style={[outer, style]} pointerEvents={disable ? 'none' : undefined}>
      <View
        accessibilityRole="radiogroup"
        aria-disabled={disable}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}
        style={[trackLook, disable && { opacity: 0.7 }, segmentControlStyle]}
      >
        {track && (
          <Animated.View
            style={[
              mark,
              { top: offsetHeight, width, height: track.height - 2 * offsetHeight },
              activeSegmentStyle,
              { transform: [{ translateX: place }] },
            ]}
          />
        )}
        {values.map((title, index) => (
          <SegmentButton
            key={title}
            title={title}
            isSelected={index === selected}
            textStyle={index === selected ? selectedTextStyle : unSelectedTextStyle}
            onPress={() => press(index)}
          />
        ))}
      </View>
    </View>
  )
}
export type SegmentedControlProps = {
  /**
   * Each text is also the React key of its segment, so no two may be equal.
   */
  values: readonly string[]
  disable: boolean
  /** Called after each press, also on the selected choice. */
  onChange: (index: number) => void
  /** The choice to start with. */
  selectedIndex?: number
  /** The space around the mark. */
  offsetHeight?: number
  style?: StyleProp<ViewStyle>
  segmentControlStyle?: StyleProp<ViewStyle>
  /**
   * Can change the mark's look, but not its `transform`, which is applied after it.
   */
  activeSegmentStyle?: StyleProp<ViewStyle>
  selectedTextStyle?: StyleProp<TextStyle>
  unSelectedTextStyle?: StyleProp<TextStyle>
}

const SegmentButton = ({ title, isSelected, textStyle, onPress }: SegmentButtonProps) => (
  <Pressable accessibilityRole="radio" aria-checked={isSelected} onPress={onPress} style={segment}>
    <Text size="sm" numberOfLines={1} style={textStyle}>
      {title}
    </Text>
  </Pressable>
)
type SegmentButtonProps = {
  title: string
  isSelected: boolean
  textStyle?: StyleProp<TextStyle>
  onPress: () => void
}

type Slide = Pick<Animated.TimingAnimationConfig, 'duration' | 'easing'>
const onPress: Slide = { duration: 150, easing: Easing.bezier(0.42, 0, 1, 1) }

const outer: ViewStyle = { alignItems: 'stretch' }
const trackLook: ViewStyle = {
  flexDirection: 'row',
  height: 40,
  borderRadius: 20,
  backgroundColor: '#e3e3e3',
}
/**
 * Half of the default height of the mark, 40 - 2 * 3 = 34, which makes its ends round.
 */
const mark: ViewStyle = { position: 'absolute', left: 0, borderRadius: 17, backgroundColor: 'white' }
const segment: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
