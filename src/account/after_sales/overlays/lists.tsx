/*
 * Connects the bank list and the reason list to the store. Each takes its options and its
 * visibility from the after-sales state, and dispatches the choice back to it.
 */
import { useDispatch } from 'react-redux'
import { chooseBank, chooseReason, closeModalBank, closeModalReason } from '../afterSalesSlice'
import { useAfterSales } from '../useAfterSales'
import { OptionListModal } from './OptionListModal'

export function BankList() {
  const { record, bank } = useAfterSales()
  const dispatch = useDispatch()
  return (
    <OptionListModal
      name={record.bankOptionsLabel}
      visible={bank.showModal}
      searchable
      data={record.bankOptions}
      placeholderSearch={record.bankOptionsSearch}
      onPress={(item) => {
        // Going back arrives here without an item, so nothing is chosen. The close is dispatched
        // either way, or the list would stay open.
        if (item) dispatch(chooseBank({ buttonLabel: item.label, bankId: item.bankId }))
        dispatch(closeModalBank())
      }}
    />
  )
}

export function ReasonList() {
  const { record, reason } = useAfterSales()
  const dispatch = useDispatch()
  return (
    <OptionListModal
      name={record.reasonOptionsLabel}
      visible={reason.showModal}
      data={record.reasonOptions}
      onPress={(item) => {
        // The whole option goes along, since a reason is sent as a `causeId` with a `reasonId`
        // under it.
        if (item) dispatch(chooseReason({ buttonLabel: item.label, item }))
        dispatch(closeModalReason())
      }}
    />
  )
}
