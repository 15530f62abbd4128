/*
 * Shows the chosen reason, or a prompt while there is none. A press only opens the list of
 * reasons; the label comes back through the store.
 */
import { useDispatch } from 'react-redux'
import { openModalReason } from '../afterSalesSlice'
import { useAfterSales } from '../useAfterSales'
import { ChoiceField } from './ChoiceField'
import { Step } from './Step'

/** The reason for the request. */
export function ReasonPicker() {
  const { record, reason } = useAfterSales()
  const dispatch = useDispatch()
  return (
    <Step title={record.reasonOptionsLabel}>
      <ChoiceField
        value={reason.buttonLabel}
        placeholder="Selecione um motivo"
        onPress={() => dispatch(openModalReason())}
      />
    </Step>
  )
}
