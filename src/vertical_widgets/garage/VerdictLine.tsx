import type { ViewStyle } from 'react-native'
import { Svg, Text, Touchable, View } from '../../design_kit'
import { vehicleName, type Vehicle } from '../vehicles/vehicle'
import { alertTexts, type GarageContext, type Verdict } from './alertTexts'
import { amber, green, RoundMark } from './RoundMark'

/** Says whether the vehicle fits the page. Where a press shows all products again, a cross says so. */
export function VerdictLine({ verdict, context, vehicle, onPress, onRemove }: VerdictProps) {
  const { finding, message } = alertTexts[context][verdict]
  const line = (
    <View inline style={row}>
      <RoundMark {...marks[verdict]} />
      <Text size="xs" style={{ flex: 1 }}>
        {finding && <Text strong>{finding}</Text>}
        {message ?? ` com ${vehicleName(vehicle)}`}
      </Text>
      {onRemove && <Svg image="icon-close" width={15} height={15} fill="#666666" />}
    </View>
  )
  const press = onRemove ?? onPress
  if (!press) return line
  return (
    <Touchable accessibilityHint={onRemove && 'Mostra os produtos de todos os veículos'} onPress={press}>
      {line}
    </Touchable>
  )
}
type VerdictProps = {
  verdict: Verdict
  context: GarageContext
  vehicle?: Vehicle
  onPress?: () => void
  onRemove?: () => void
}

const marks: Record<Verdict, { icon: string; color: string }> = {
  compatible: { icon: 'icon-check', color: green },
  incompatible: { icon: 'icon-close', color: '#e60014' },
  incompatibleWarning: { icon: 'icon-alert-warning', color: amber },
  genericProduct: { icon: 'icon-alert-info', color: '#2f80ed' },
}
const row: ViewStyle = { alignItems: 'center', columnGap: 10, minHeight: 44 }
