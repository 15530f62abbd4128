import { Animated, View, type EasingFunction, type StyleProp, type ViewStyle } from 'react-native'
import { shareOf, useMovingShare } from './useMovingShare'

/** A bar that is filled up to a share between 0 and 1, and moves on to each new one. */
export function ProgressBar({
  progress = 0,
  easingDuration = 300,
  easing,
  style,
  fillStyle,
  'aria-label': label = 'Carregando',
}: ProgressBarProps) {
  const moving = useMovingShare(progress, { duration: easingDuration, easing, byPhone: false })
  const width = moving.interpolate({
    inputRange: [0, 1],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  })
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(shareOf(progress) * 100)}
      style={[track, style]}
    >
      <Animated.View style={[fill, fillStyle, { width }]} />
    </View>
  )
}
type ProgressBarProps = {
  progress?: number
  /** What it is that moves on, where that isn't loading. */
  'aria-label'?: string
  /** Of each move, in milliseconds. */
  easingDuration?: number
  easing?: EasingFunction
  /** Of the track. */
  style?: StyleProp<ViewStyle>
  fillStyle?: StyleProp<ViewStyle>
}

const track: ViewStyle = { height: 5, overflow: 'hidden', backgroundColor: '#bbbbbb' }
const fill: ViewStyle = { height: 5, backgroundColor: '#3b5998' }
