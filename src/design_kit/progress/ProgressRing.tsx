import type { ReactNode } from 'react'
import { Animated, View, type ViewStyle } from 'react-native'
import { useMovingShare } from './useMovingShare'

/**
 * A ring around its content, filled clockwise from the top: empty at 0, closed at 1. With a `duration` it animates to
 * each new share, at first from `startsAt`. Two rotating halves make the arc, since rotation can run on the native
 * thread.
 */
export function ProgressRing(props: ProgressRingProps) {
  const { share, diameter, width, track, progress, duration = 0, startsAt = share, children } = props
  const moving = useMovingShare(share, { duration, startsAt })
  const ring: ViewStyle = {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    borderWidth: width,
  }
  const half: ViewStyle = { ...over, width: diameter / 2, height: diameter, overflow: 'hidden' }
  return (
    <View style={[box, { width: diameter, height: diameter }]}>
      <View style={[over, ring, { borderColor: track }]} />
      {[0, 1].map((side) => {
        /** The first half of the arc lies on the right. */
        const [place, shift] = side ? [0, 0] : [diameter / 2, -diameter / 2]
        const inputRange = side ? [0.5, 1] : [0, 0.5]
        const rotate = moving.interpolate({
          inputRange,
          outputRange: ['-180deg', '0deg'],
          extrapolate: 'clamp',
        })
        return (
          <View key={side} style={[half, { left: place }]}>
            <Animated.View
              style={[over, { left: shift, width: diameter, height: diameter, transform: [{ rotate }] }]}
            >
              <View style={[half, { left: place }]}>
                <View style={[over, ring, { left: shift, borderColor: progress }]} />
              </View>
            </Animated.View>
          </View>
        )
      })}
      {children}
    </View>
  )
}
type ProgressRingProps = {
  share: number
  /** From edge to edge. */
  diameter: number
  /** Of the line. */
  width: number
  track: string
  progress?: string
  duration?: number
  startsAt?: number
  children?: ReactNode
}

const box: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
const over: ViewStyle = { position: 'absolute', top: 0, left: 0 }
