/*
 * Draws two circles on top of each other, a full track and a dashed one for the progress, behind
 * centred content. All shapes live in a 60 by 60 view box that is scaled to the wanted radius.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { View } from '../primitives/View'

const unnamed = { radius: 25, width: 6 }
const otherName = { radius: 25, width: 8 }
const sizes = new Map([
  ['sm', { radius: 25, width: 4 }],
  ['md', { radius: 32, width: 6 }],
  ['lg', { radius: 36, width: 8 }],
])
/**
 * Longer than the circle's outline of 2π · 25, about 157, so that a single dash can cover the
 * whole ring.
 */
const dash = 170

/** A ring about its content, with an arc from the top on: 0 shows none, 170 closes it. */
export function ProgressRing({ arc, size, track, progress, children }: ProgressRingProps) {
  const { radius, width } = size ? (sizes.get(size) ?? otherName) : unnamed
  // Dividing the stroke by the scale keeps its drawn width: "md" has the scale 32 / 25 = 1.28, a
  // side of 76.8 and a stroke of about 4.7 units, which shows as 6.
  const scale = radius / 25
  const ring = { cx: 30, cy: 30, r: 25, fill: 'none', strokeWidth: width / scale }
  const side = 60 * scale
  return (
    <View style={[box, { width: side, height: side }]}>
      <Svg tag="svg" width={side} height={side} viewBox="0 0 60 60" style={turned}>
        <Svg tag="circle" {...ring} stroke={track} />
        <Svg tag="circle" {...ring} stroke={progress} strokeDasharray={dash} strokeDashoffset={arc - dash} />
      </Svg>
      {children}
    </View>
  )
}
type ProgressRingProps = {
  arc: number
  size?: string
  track: string
  progress: string
  children: ReactNode
}

const box: ViewStyle = { alignItems: 'center', justifyContent: 'center' }
const turned: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  transform: [{ scaleX: -1 }, { rotate: '-90deg' }],
}
