import { View, type TextStyle, type ViewStyle } from 'react-native'
import { MinimumOrderBar } from '../../../brand_views'
import { getLocale } from '../../texts/getLocale'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { SummaryRow } from './SummaryRow'

/** The store's minimum order value, and how much is still missing. */
export function MinimumCartRow({
  minimumValue = 0,
  missingValue = 0,
  progress = 1 - missingValue / minimumValue,
  onAddMore,
}: MinimumCartRowProps) {
  const texts = getLocale().payment.summary
  if (minimumValue <= 0) return null
  const isReached = missingValue === 0
  return (
    <View style={box}>
      <SummaryRow
        label={isReached ? texts.minimumCartReached : `${texts.minimumCart} ${toMoney(minimumValue)}`}
        link={isReached && onAddMore ? texts.addMoreProducts : undefined}
        onLink={onAddMore}
      />
      <MinimumOrderBar progress={progress} duration={2500}>
        {!isReached && <Text style={missing}>{`${texts.toReach} ${toMoney(missingValue)}`}</Text>}
      </MinimumOrderBar>
    </View>
  )
}
type MinimumCartRowProps = {
  minimumValue?: number
  missingValue?: number
  /** How much of the minimum the bar shows as reached. */
  progress?: number
  /** Leads back to the store, once the minimum is reached. */
  onAddMore?: () => void
}

const box: ViewStyle = { gap: 6, marginBottom: 6 }
const missing: TextStyle = { fontSize: 12, lineHeight: 18, textAlign: 'center' }
