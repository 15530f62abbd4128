/*
 * Draws the scores as a row of squares, each of which gives its score at a touch. The list of
 * scores is shared with the rating bars, so both controls offer the same range.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'

/**
 * 0 to 10. The values equal their indexes, which `RatingBar` relies on when it compares a score
 * with a position.
 */
export const scores = Array.from({ length: 11 }, (_none, score) => score)

/** A small square for each score, whose touch area extends above and below it. */
export function ScoreButtons({ onPress }: { onPress: (score: number) => void }) {
  // The row is 40 points wider than the squares together, which leaves about 3.6 between them on
  // any screen. At 360 a square measures 248 / 11 = 22.5 in an area of 288 / 11 = 26.2.
  const side = (screenWidth() - 112) / scores.length
  return (
    <View style={[row, { width: screenWidth() - 72 }]}>
      {scores.map((score) => (
        <Touchable
          key={score}
          accessibilityLabel={`Nota ${score}`}
          onPress={() => onPress(score)}
          style={area}
        >
          <View style={[square, { width: side, height: side }]}>
            <Text numberOfLines={1} style={number}>
              {score}
            </Text>
          </View>
        </Touchable>
      ))}
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row' }
/**
 * Areas share the row evenly and touch each other, so a press between two squares still counts for
 * one of them.
 */
const area: ViewStyle = { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' }
const square: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 4,
  backgroundColor: '#e9e9e9',
}
const number: TextStyle = { color: 'black', fontWeight: 'bold', fontSize: 14 }
