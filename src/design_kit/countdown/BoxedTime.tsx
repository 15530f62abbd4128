/*
 * Draws a countdown in two rows: a caption that joins the label with the days left, and below it
 * hours, minutes and seconds in boxes with colons between them. The digits arrive as ready strings
 * in `left` and are shown unchanged. On the last day the days are an empty text, which is filtered
 * out, so the caption is the label alone.
 */
import { Fragment } from 'react'
import type { TextStyle } from 'react-native'
import { fontSizeOf, Text } from '../primitives/Text'
import { View } from '../primitives/View'
import type { ByBrand } from '../tokens/byBrand'
import { daysLeft } from './compactTime'
import type { LayoutProps } from './TimerProps'

/**
 * Drawn in this order. Days have no box, as the caption tells them: "Termina em" with the days
 * "14" reads "Termina em 14 dias".
 */
const units = [
  ['hours', 'Hora'],
  ['minutes', 'Minuto'],
  ['seconds', 'Segundo'],
] as const

/** The time left as digits in coloured boxes, each over the name of its unit. */
export function BoxedTime({ theme, left, label, style, ...props }: LayoutProps) {
  const { color, brand } = theme
  // Two lookups: the brand picks the palette, then its shade in that palette.
  const backgroundColor = color[boxes[brand]][brand]
  const dark = { color: color.grey.darker[brand] }
  return (
    <View {...props} style={[{ alignItems: 'center' }, style]}>
      <Text theme={theme} size="sm" style={[dark, { paddingBottom: 15 }]}>
        {[label, daysLeft(left)].filter(Boolean).join(' ')}
      </Text>
      <View inline style={{ alignItems: 'center' }}>
        {units.map(([unit, name], index) => (
          <Fragment key={unit}>
            {index > 0 && (
              <Text theme={theme} size="lg" strong style={[dark, colon]}>
                :
              </Text>
            )}
            <View style={{ alignItems: 'center' }}>
              <Text
                theme={theme}
                strong
                style={[digits, { backgroundColor, fontSize: fontSizeOf(theme, 'lg') }]}
              >
                {left[unit]}
              </Text>
              <Text theme={theme} size="xxs" style={[dark, { paddingTop: 8 }]}>
                {name}
              </Text>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  )
}

const boxes: ByBrand<'primary' | 'secondary'> = {
  ovra: 'primary',
  teka: 'primary',
  pilo: 'secondary',
  vrun: 'primary',
}
/**
 * The row centres the colon against a box and the name under it; the negative margin lifts it
 * towards the digits.
 */
const colon: TextStyle = { marginTop: -20, marginHorizontal: 5 }
/**
 * On iOS a Text clips its background to the rounded corners only with the overflow hidden.
 */
const digits: TextStyle = {
  minWidth: 25,
  padding: 12,
  borderRadius: 8,
  overflow: 'hidden',
  textAlign: 'center',
  color: 'white',
}
