/*
 * Turns the parts of a countdown into three rings, each with its digits inside and its unit after
 * it. A ring's share is the number left divided by the whole of its unit, so it shrinks as time
 * runs out: "06" hours give 6 / 24 = 0.25. Whole days don't fit in a ring and go into the caption
 * instead, next to the label.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { Col } from '../grid/Col'
import { Grid } from '../grid/Grid'
import { fontSizeOf, Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { ProgressRing } from '../progress/ProgressRing'
import { daysLeft } from './compactTime'
import type { LayoutProps } from './TimerProps'

/** `whole` closes the ring. */
const units = [
  { unit: 'hours', whole: 24, short: 'h', name: 'HORA' },
  { unit: 'minutes', whole: 60, short: 'm', name: 'MINUTO' },
  { unit: 'seconds', whole: 60, short: 's', name: 'SEGUNDO' },
] as const

/**
 * Applies when no size is given, an empty one included.
 */
const unnamed = { diameter: 56, width: 6 }
/**
 * Applies to a size that isn't in the map, such as "xl".
 */
const otherName = { diameter: 58, width: 8 }
/**
 * A Map finds only its own keys; on a plain object a size like "constructor" would hit an
 * inherited member.
 */
const sizes = new Map([
  ['sm', { diameter: 54, width: 4 }],
  ['md', { diameter: 70, width: 6 }],
  ['lg', { diameter: 80, width: 8 }],
])

/** The time left as three rings that empty. */
export function TimeRings(props: LayoutProps) {
  // backgroundColor paints the track of the rings, not the View behind them; taking it out here
  // keeps it from `view`.
  const { theme, left, label, size, progressColor, backgroundColor = '#e1e1e1', ...rest } = props
  const { fontColor, showUnitBelow, style, ...view } = rest
  const { color, brand } = theme
  // One colour for digits and units; the caption keeps its own grey.
  const ink = { color: fontColor ?? color.grey.dark[brand] }
  return (
    <View {...view} style={[frame, style]}>
      <Text theme={theme} size="xs" style={caption}>
        {[label, daysLeft(left)].filter(Boolean).join(' ')}
      </Text>
      <Grid theme={theme} inline distribution="space-between" style={{ alignSelf: 'center' }}>
        {units.map(({ unit, whole, short, name }) => (
          <Col key={unit} theme={theme} inline verticalAlign="flex-start" alignItems="center" style={cell}>
            <ProgressRing
              {...(size ? (sizes.get(size) ?? otherName) : unnamed)}
              share={Number(left[unit]) / whole}
              track={backgroundColor}
              progress={progressColor ?? color.primary[brand]}
            >
              <Text theme={theme} style={[ink, { fontSize: fontSizeOf(theme, 'xl') }]}>
                {left[unit]}
              </Text>
            </ProgressRing>
            <Text theme={theme} style={[ink, { paddingLeft: 4, fontSize: fontSizeOf(theme, 'lg') }]}>
              {showUnitBelow ? name : short}
            </Text>
          </Col>
        ))}
      </Grid>
    </View>
  )
}

const frame: ViewStyle = { width: '100%', maxWidth: 260 }
const caption: TextStyle = { width: '100%', textAlign: 'center', color: '#A4A4A4' }
/**
 * Lets a cell be as wide as its ring and unit, while the grid spreads the three cells over the
 * frame.
 */
const cell: ViewStyle = { width: 'auto', flexBasis: 'auto', padding: 2 }
