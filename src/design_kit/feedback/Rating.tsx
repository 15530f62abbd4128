/*
 * Draws a row of an optional average, five stars and an optional review count. The stars are two
 * equal pictures on top of each other, grey below and coloured above, the upper one cut off at the
 * average's share of the width. The average is first turned into a number, and whether that worked
 * decides if the number, the coloured layer and the spoken summary appear.
 */
import type { ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { fontSizeOf, Text } from '../primitives/Text'
import { View, type ViewProps } from '../primitives/View'
import { useTheme, type DesignTheme } from '../theme/theme'

/** Five stars filled to a product's average, with the number of its reviews. */
export function Rating(props: RatingProps) {
  // The defaults replace only undefined: a missing average counts as 0, while null goes on to be
  // treated as unreadable.
  const { theme: given, average = 0, quantity = 0, size = 'sm', variant, spacing = 'sm', ...rest } = props
  const { showAverage = false, showCounter = true, title = 'Avaliações do produto', desc, ...row } = rest
  const theme = useTheme(given)
  const { color, brand } = theme
  // An unknown size falls back to `sm`.
  const { width, height, averageLevel, counterLevel } = sizes[size] ?? sizes.sm
  // Stars without a readable average stay grey, and no number claims to be it.
  const mark = average === '' ? NaN : Number(average ?? NaN)
  // False for NaN, since comparing it gives false, and for negative numbers.
  const readable = mark >= 0
  // False or an empty string here means that no counter is drawn.
  const counter = showCounter && countReviews(quantity, variant)
  const stars = { theme, image: 'icon-rating-stars', width, height }
  const summary = `Este produto possui ${quantity} avaliações com nota média ${average}`
  // A given `desc` wins even when the average can't be read.
  const description = desc ?? (readable ? summary : undefined)
  return (
    <View {...row} inline style={[line, spacing && size !== 'xs' && { paddingBottom: 5 }, row.style]}>
      {showAverage && readable && (
        <Text
          theme={theme}
          color="medium"
          style={{ fontSize: fontSizeOf(theme, averageLevel), fontWeight: '900', marginRight: 5 }}
        >
          {mark.toFixed(1)}
        </Text>
      )}
      <View accessibilityLabel={title} accessibilityValue={{ text: description }} style={{ width, height }}>
        <Svg {...stars} fill="#ccc" />
        {readable && (
          <View testID="filled-stars" style={[gold, { height, width: `${20 * Math.min(mark, 5)}%` }]}>
            <Svg {...stars} fill={color.warning.medium[brand]} />
          </View>
        )}
      </View>
      {Boolean(counter) && (
        <Text
          theme={theme}
          color="medium"
          style={[
            { fontSize: fontSizeOf(theme, counterLevel), fontWeight: '300', marginLeft: 3 },
            size === 'xxs' && { lineHeight: fontSizeOf(theme, counterLevel) },
          ]}
        >
          {counter}
        </Text>
      )}
    </View>
  )
}
export type RatingProps = ViewProps & {
  average?: number | string | null
  quantity?: number | string
  /**
   * `xs` gets no gap below, whatever `spacing` says.
   */
  size?: 'xxs' | 'xs' | 'sm' | 'lg'
  showAverage?: boolean
  showCounter?: boolean
  variant?: string
  title?: string
  desc?: string
  /** Any level keeps the usual gap below; an empty one removes it. */
  spacing?: string | null
  theme?: DesignTheme
}

/** The number of reviews as a product's card words it, or in brackets elsewhere. */
function countReviews(quantity: number | string, variant?: string) {
  // A text such as "1.234.567" becomes NaN, which is not <= 0, so it counts as having reviews and
  // is shown as written. "0" counts as none.
  const hasNone = !quantity || Number(quantity) <= 0
  if (variant !== 'productCard') return hasNone ? '' : `(${quantity})`
  if (hasNone) return 'sem avaliações'
  // Compared as text, so that both 1 and "1" take the singular.
  return String(quantity) === '1' ? '1 avaliação' : `${quantity} avaliações`
}

const sizes = {
  xxs: { width: 68, height: 13, averageLevel: 'xxs', counterLevel: 'xxs' },
  xs: { width: 75, height: 15, averageLevel: 'xs', counterLevel: 'xxs' },
  sm: { width: 100, height: 20, averageLevel: 'sm', counterLevel: 'xxs' },
  lg: { width: 160, height: 30, averageLevel: 'xxl', counterLevel: 'sm' },
} as const

const line: ViewStyle = { alignItems: 'center' }
/**
 * Hiding the overflow cuts the stars off instead of squeezing them: the picture inside keeps its
 * full width while this box narrows, to 74 of 100 points for an average of 3.7 at size `sm`.
 */
const gold: ViewStyle = { position: 'absolute', top: 0, left: 0, overflow: 'hidden' }
