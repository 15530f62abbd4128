import { View, type TextStyle, type ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'
import { MinimumCartProgressBar } from './MinimumCartProgressBar'

/** How far an order is from what its store asks at least. */
export function MinimumCartRow({ minimumValue = 0, missingValue = 0 }: MinimumCartRowProps) {
  const texts = getLocale().payment.summary
  if (minimumValue <= 0) return null
  const isReached = missingValue === 0
  return (
    <View style={box}>
      <Text style={words}>
        {isReached ? texts.minimumCartReached : `${texts.minimumCart} ${toMoney(minimumValue)}`}
      </Text>
      <MinimumCartProgressBar
        progress={1 - missingValue / minimumValue}
        duration={2500}
        tooltip={!isReached}
        tooltipValue={`${texts.toReach} ${toMoney(missingValue)}`}
      />
    </View>
  )
}
type MinimumCartRowProps = { minimumValue?: number; missingValue?: number }

const box: ViewStyle = { gap: 6, marginBottom: 6 }
const words: TextStyle = { fontSize: 14, lineHeight: 20 }
