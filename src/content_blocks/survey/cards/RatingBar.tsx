/*
 * Draws the scores as a bar that is coloured up to the chosen step, with a marker on that step.
 * Two exported bars give the shared `RatingBar` their own look. The bar keeps no state: a touch
 * calls `onPress`, and the marker moves once the caller passes the new `position`. The layers are
 * drawn in order, first the track, then the numbers with their touch areas, then the marker.
 */
import { View, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { scores } from './ScoreButtons'

const last = scores.length - 1
/**
 * Used both to draw the marker and to find its middle, where the colour ends.
 */
const markerWidth = 35

/** A bar of eleven steps with a round marker. */
export const NpsRatingBar = (bar: RatingBarProps) => (
  <RatingBar
    {...bar}
    look={{
      height: 35,
      radius: 17.5,
      chosen: '#1DAEEC',
      rest: BrandManager.colors.lighterGray,
      marker: { height: 35, borderRadius: 17.5 },
      markerSize: BrandManager.font.size.xl,
    }}
  />
)

/** The same with a square marker, which is round at the bar's ends. */
export const NpsBrandRatingBar = (bar: RatingBarProps) => (
  <RatingBar
    {...bar}
    look={{
      height: 30,
      radius: 10,
      chosen: BrandManager.colors.primary_dark,
      rest: '#D9D8D8',
      marker: {
        height: 39,
        ...(bar.position === 0 && { borderTopLeftRadius: 17.5, borderBottomLeftRadius: 17.5 }),
        ...(bar.position === last && { borderTopRightRadius: 17.5, borderBottomRightRadius: 17.5 }),
      },
      markerSize: BrandManager.font.size.lg,
    }}
  />
)
type RatingBarProps = {
  /** The chosen step; -1 for none. */
  position: number
  /**
   * Gets the score itself, which is also its index in `scores`.
   */
  onPress: (step: number) => void
}

/**
 * What differs between the two bars. `marker` is laid over the shared `mark` style and may give
 * single corners their own radius.
 */
type Look = {
  height: number
  radius: number
  chosen?: string
  rest: string
  marker: ViewStyle
  markerSize: number
}

function RatingBar({ position, onPress, look }: RatingBarProps & { look: Look }) {
  const { height, radius, chosen, rest, marker, markerSize } = look
  // On a screen of 360 the bar is 306 wide and a step about 27.8.
  const step = (screenWidth() * 0.85) / scores.length
  // The marker is wider than a step there, so it starts 3 points early to sit over its number:
  // step 5 gives 139.1 - 3 = 136.1, and the colour ends at 153.6. Step 0 sticks out by only 2. For
  // -1 the value is of no use, as no marker is drawn and nothing is filled.
  const left = position ? step * position - 3 : -2
  // The colour ends under the marker, whose corners may be round.
  const filled = position === last ? '100%' : position < 0 ? 0 : left + markerWidth / 2
  return (
    <View accessibilityRole="radiogroup" style={[bar, { width: step * scores.length }]}>
      <View style={[track, { height, borderRadius: radius, backgroundColor: rest }]}>
        <View style={{ width: filled, height, backgroundColor: chosen }} />
      </View>
      {scores.map((score) => (
        <Touchable
          key={score}
          accessibilityRole="radio"
          accessibilityLabel={`Nota ${score}`}
          aria-checked={score === position}
          feedback={false}
          onPress={() => onPress(score)}
          style={area}
        >
          <Text style={{ color: score <= position ? 'white' : 'black', fontSize: BrandManager.font.size.md }}>
            {score}
          </Text>
        </Touchable>
      ))}
      {position >= 0 && (
        <View style={[mark, marker, { backgroundColor: chosen, left }]}>
          <Text style={{ color: 'white', fontWeight: 'bold', fontSize: markerSize }}>{position}</Text>
        </View>
      )}
    </View>
  )
}

/**
 * Taller than either track, so that the touch areas reach above and below the colour.
 */
const bar: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 48 }
/**
 * Lies behind the numbers without taking room in the row, and clips the colour to its round ends.
 * The marker is outside it and may therefore be higher than the track.
 */
const track: ViewStyle = { position: 'absolute', left: 0, right: 0, overflow: 'hidden' }
const area: ViewStyle = { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' }
/**
 * It lets touches through to the step beneath, which it covers.
 */
const mark: ViewStyle = {
  position: 'absolute',
  width: markerWidth,
  pointerEvents: 'none',
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1.5,
  borderColor: 'white',
}
