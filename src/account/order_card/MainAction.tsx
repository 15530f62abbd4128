import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import { AccountButton } from '../views/AccountButton'
import type { WarningAction } from './OrderEntry'
import type { CardState } from './useCardStates'

/** What a delivery waits for the customer to do. */
export function MainAction({ action, state, onRecover, onPress }: MainActionProps) {
  const { feedback, isBusy } = state
  const label = action.name || 'gerar boleto'
  if (action.id !== 'BARCODE_RECOVER') return <AccountButton isOutlined label={label} onPress={onPress} />
  if (!feedback || feedback.isButton)
    return <AccountButton isOutlined isBusy={isBusy} label={feedback?.title ?? label} onPress={onRecover} />
  if (feedback.feedbackType === 'success') return null
  return (
    <View style={line}>
      <Svg image="icon-close" width={12} height={12} fill={red} />
      <BrandText content={feedback.title} style={refusal} />
    </View>
  )
}
type MainActionProps = {
  action: WarningAction
  state: CardState
  /** Fetches the bank slip's code. */
  onRecover: () => void
  onPress: () => void
}

const red = '#ed4337'
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 }
const refusal: TextStyle = { flexShrink: 1, fontSize: 14, color: red }
