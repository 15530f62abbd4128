import type { TextStyle, ViewStyle } from 'react-native'
import { Col } from '../grid/Col'
import { Grid } from '../grid/Grid'
import { fontSizeOf, Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { ProgressRing } from './ProgressRing'
import type { LayoutProps } from './Timer'

/** `step` is the length of arc for each hour, minute or second. */
const units = [
  { unit: 'hours', step: 7.08, short: 'h', name: 'HORA' },
  { unit: 'minutes', step: 2.83, short: 'm', name: 'MINUTO' },
  { unit: 'seconds', step: 2.83, short: 's', name: 'SEGUNDO' },
] as const

/** The time left as three rings that empty. */
export function TimeRings(props: LayoutProps) {
  const { theme, left, label, size, progressColor, backgroundColor = '#e1e1e1', ...rest } = props
  const { fontColor, showUnitBelow, style, ...view } = rest
  const { color, brand } = theme
  const ink = { color: fontColor ?? color.grey.dark[brand] }
  return (
    <View {...view} style={[frame, style]}>
      <Text theme={theme} size="xs" style={caption}>
        {label}
      </Text>
      <Grid theme={theme} inline distribution="space-between" style={{ alignSelf: 'center' }}>
        {units.map(({ unit, step, short, name }) => (
          <Col key={unit} theme={theme} inline verticalAlign="flex-start" alignItems="center" style={cell}>
            <ProgressRing
              arc={Math.round(Number(left[unit]) * step)}
              size={size}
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
const cell: ViewStyle = { width: 'auto', flexBasis: 'auto' }
