import { AccountButton } from '../views/AccountButton'
import { BankSlipRefusal } from './BankSlipResult'
import type { WarningAction } from './OrderEntry'
import type { CardState } from './useCardStates'

/** The button for what the customer still has to do for a delivery. */
export function MainAction({ action, state, onRecover, onPress }: MainActionProps) {
  const { feedback, isBusy } = state
  const label = action.name || 'gerar boleto'
  if (action.id !== 'BARCODE_RECOVER') return <AccountButton isOutlined label={label} onPress={onPress} />
  if (!feedback || feedback.isButton)
    return <AccountButton isOutlined isBusy={isBusy} label={feedback?.title || label} onPress={onRecover} />
  return feedback.feedbackType === 'success' ? null : <BankSlipRefusal text={feedback.title} />
}
type MainActionProps = {
  action: WarningAction
  state: CardState
  /** Fetches the bank slip's code. */
  onRecover: () => unknown
  onPress: () => unknown
}
