import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { ProgressBar } from '../design_kit'
import { FadeIn } from './FadeIn'

/** How much of its minimum an order has reached; a bubble under the bar's end tells what is missing. */
export function MinimumOrderBar({ progress, duration, children }: MinimumOrderBarProps) {
  const isEarly = progress < 0.5
  const beside = isEarly ? 20 : 100
  return (
    <View>
      <ProgressBar
        aria-label="Pedido mínimo"
        progress={progress}
        easingDuration={duration}
        style={track}
        fillStyle={{ backgroundColor: '#A1BC4D' }}
      />
      {children && (
        <View style={line}>
          {/* Puts the bubble at the end of the bar's fill, but never beyond an end of the line. */}
          <View
            style={{ width: `${progress * 100}%`, minWidth: beside, marginRight: -beside, flexShrink: 1 }}
          />
          <FadeIn visible duration={2000} style={bubble}>
            <View style={[pointer, isEarly ? { left: 15 } : { right: 15 }]} />
            {children}
          </FadeIn>
        </View>
      )}
    </View>
  )
}
type MinimumOrderBarProps = {
  /** From 0 to 1; what lies beyond shows as empty or full. */
  progress: number
  /** Of each move, in milliseconds. */
  duration?: number
  /** What the bubble says. Without it there is none. */
  children?: ReactNode
}

const track: ViewStyle = { borderRadius: 5, backgroundColor: '#cccccc' }
const line: ViewStyle = { flexDirection: 'row' }
const bubble: ViewStyle = {
  width: 120,
  marginTop: 9,
  padding: 3,
  borderRadius: 5,
  backgroundColor: '#e8e8e8',
}
const pointer: ViewStyle = {
  position: 'absolute',
  top: -4,
  width: 8,
  height: 8,
  backgroundColor: '#e8e8e8',
  transform: [{ rotate: '45deg' }],
}
