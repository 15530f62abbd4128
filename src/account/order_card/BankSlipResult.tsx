import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Svg, Touchable } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import { copyBarCode } from './useCardActions'
import type { CardState } from './useCardStates'

/** The bank slip's code once it has come; a tap copies it again. */
export function BankSlipResult({ state: { feedback, bankSlipCode } }: { state: CardState }) {
  if (feedback?.feedbackType !== 'success') return null
  return (
    <Touchable aria-label="copiar código do boleto" onPress={() => copyBarCode(bankSlipCode)} style={block}>
      {!!bankSlipCode && <Text style={code}>{bankSlipCode}</Text>}
      <View style={line}>
        <Svg image="icon-check" width={14} height={14} fill={green} />
        <BrandText content={feedback.title} style={{ color: green }} />
      </View>
    </Touchable>
  )
}

const green = '#4BB543'
const block: ViewStyle = { paddingHorizontal: 12, paddingVertical: 8, gap: 6 }
const code: TextStyle = { fontSize: 12, color: '#333', textAlign: 'center' }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 }
