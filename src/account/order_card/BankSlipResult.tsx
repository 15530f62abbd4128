import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Svg, Touchable } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import { copyBarCode } from './useCardActions'
import type { CardState } from './useCardStates'

/** The bank slip's code, which a tap copies again. In the list, a failure shows at the button instead. */
export function BankSlipResult({ state, isOrderDetail }: { state: CardState; isOrderDetail: boolean }) {
  const { feedback, bankSlipCode } = state
  if (isOrderDetail && feedback?.feedbackType === 'error')
    return (
      <View style={block}>
        <BankSlipRefusal text={feedback.title || 'não deu certo, tente de novo'} />
      </View>
    )
  if (feedback?.feedbackType !== 'success') return null
  return (
    <Touchable aria-label="copiar código do boleto" onPress={() => copyBarCode(bankSlipCode)} style={block}>
      {!!bankSlipCode && <Text style={code}>{bankSlipCode}</Text>}
      <View style={[line, middle]}>
        <Svg image="icon-check" width={14} height={14} fill={green} />
        <BrandText content={feedback.title} style={{ color: green }} />
      </View>
    </Touchable>
  )
}

/** Why there is no code. */
export const BankSlipRefusal = ({ text }: { text: string }) => (
  <View style={line}>
    <Svg image="icon-close" width={12} height={12} fill={red} />
    <BrandText content={text} style={refusal} />
  </View>
)

const green = '#4BB543'
const red = '#ed4337'
const block: ViewStyle = { paddingHorizontal: 12, paddingVertical: 8, gap: 6 }
const code: TextStyle = { fontSize: 12, color: '#333', textAlign: 'center' }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 }
const middle: ViewStyle = { justifyContent: 'center' }
const refusal: TextStyle = { flexShrink: 1, fontSize: 14, color: red }
