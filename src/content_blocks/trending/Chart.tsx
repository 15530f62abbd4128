/*
 * Sets a spot for each topic on a slanting line over an optional picture. A topic with a `slot`
 * gets a fire button over a PulseCircle, and a press hands that slot to `onPress`; the others are
 * plain white discs. While `loading`, a dark veil with a spinner lies over the chart but takes no
 * touches.
 */
import { Image, StyleSheet, View, type ViewStyle } from 'react-native'
import { LoadingSpinner } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Svg, Touchable } from '../../design_kit'
import { PulseCircle } from './PulseCircle'
import type { Topic } from './topics'

/** The ranking as a rising line of spots over a picture; those at the top can be pressed. */
export function Chart({ cover, topics, loading, onPress }: ChartProps) {
  return (
    <View style={[area, { backgroundColor: BrandManager.colors.primary }]}>
      {cover && <Image source={{ uri: cover }} resizeMode="stretch" style={StyleSheet.absoluteFill} />}
      <View style={line}>
        {topics.map(({ text, slot }, place) => (
          <View key={place} style={[spot, placeOf(place)]}>
            {slot ? (
              <>
                <PulseCircle />
                <Touchable
                  accessibilityLabel={text || `Assunto ${place + 1}`}
                  onPress={() => onPress(slot)}
                  style={hot}
                >
                  <Svg image="icon-fire" width={30} height={30} fill="#DD3341" />
                </Touchable>
              </>
            ) : (
              <View style={plain} />
            )}
          </View>
        ))}
      </View>
      {loading && (
        <View style={[StyleSheet.absoluteFill, veil]}>
          <LoadingSpinner color="secondary" />
        </View>
      )}
    </View>
  )
}
type ChartProps = { cover?: string; topics: Topic[]; loading: boolean; onPress: (slot: string) => void }

/** The first stands at the top right, the last in the corner at the bottom left. */
function placeOf(place: number): ViewStyle {
  // Measured for six topics: place 0 gives 80%, place 1 gives 64% and place 5 gives 0%. A seventh
  // would get −16% and start outside the line's box. `as const` keeps the type a percentage, since
  // ViewStyle doesn't take any string for `left`.
  const share = `${(5 - place) * 16}%` as const
  return { left: share, bottom: share }
}

/**
 * The pulses grow wider than their spots, so whatever passes the edge of the chart is cut off.
 */
const area: ViewStyle = { height: 310, overflow: 'hidden' }
/**
 * With `box-none` the line itself takes no touches, while the spots on it still do.
 */
const line: ViewStyle = {
  position: 'absolute',
  top: '15%',
  left: 15,
  width: '90%',
  height: 250,
  pointerEvents: 'box-none',
}
/** The spinner stands out before the spots. */
const veil: ViewStyle = { zIndex: 1, pointerEvents: 'none', backgroundColor: 'rgba(0, 0, 0, 0.35)' }
/**
 * The same box for both kinds, so a disc of 30 and a button of 40 are centred alike. It is also
 * what the absolutely placed PulseCircle is centred on.
 */
const spot: ViewStyle = {
  position: 'absolute',
  width: 40,
  height: 40,
  alignItems: 'center',
  justifyContent: 'center',
}
const plain: ViewStyle = { width: 30, height: 30, borderRadius: 15, backgroundColor: 'white' }
const hot: ViewStyle = {
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  backgroundColor: 'white',
}
