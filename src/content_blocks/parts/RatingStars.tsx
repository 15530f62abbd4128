import { Path, Svg } from 'react-native-svg'
import { color, useTheme } from '../../design_kit'
import { starShapes } from './starShapes'

/** Five stars, filled to the rating in quarters of a star; none without a rating, and empty ones for 0.1. */
export function RatingStars({ rating, size = 12, spacing = 2 }: RatingStarsProps) {
  const { brand } = useTheme()
  if (!rating) return null
  const filled = Math.round(Math.min(Math.max(rating, 0), 5) * 4) / 4
  return (
    <Svg width={5 * size + 4 * spacing} height={size} style={{ flexShrink: 0 }}>
      <Path d={starShapes(5, size, spacing)} fill={color.grey.light[brand]} />
      {filled > 0 && <Path d={starShapes(filled, size, spacing)} fill={color.warning.medium[brand]} />}
    </Svg>
  )
}
type RatingStarsProps = { rating?: number | null; size?: number; spacing?: number }
