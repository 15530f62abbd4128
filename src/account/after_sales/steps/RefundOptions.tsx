/*
 * Offers the refund options in the store, where one tile can stand for several payments. Icons and
 * choice both go through `partsOf`, so a plain option is handled as a list of one.
 */
import { useDispatch } from 'react-redux'
import type { Id } from '../../../core/answers'
import type { RefundValue } from '../AfterSalesRecord'
import { resetRefund, setInitialBank, setRefund } from '../afterSalesSlice'
import { useAfterSales } from '../useAfterSales'
import { OptionTiles } from './OptionTiles'
import { Step } from './Step'

/** The ways to refund the money. */
export function RefundOptions({ onChoose }: { onChoose: () => void }) {
  const { refund, bank } = useAfterSales()
  const dispatch = useDispatch()
  if (!refund.refundOptions) return null
  const { label, refundValues } = refund.refundOptions

  function choose(value: RefundValue, index: number) {
    const parts = partsOf(value)
    // The reset must precede the loop, or it would undo the parts just set. An option with two
    // values dispatches `setRefund` twice with the same index.
    dispatch(resetRefund())
    for (const part of parts) dispatch(setRefund(part, index))
    // One part that needs a bank account is enough, and the bank is then initialised once.
    if (parts.some(({ id = '' }) => bank.requiredBank.includes(id))) dispatch(setInitialBank())
    onChoose()
  }
  return (
    <Step title={label}>
      <OptionTiles
        options={refundValues}
        selectedIndex={refund.selectedIndex}
        iconsOf={(value) => partsOf(value).map(({ id = '' }) => icons.get(id) ?? 'icon-refund')}
        onPress={choose}
      />
    </Step>
  )
}

/** The payments of a merged option, or the option itself. */
const partsOf = (value: RefundValue) => value.values ?? [value]

const icons = new Map<Id, string>([
  ['VOUCHER', 'icon-offer-discount'],
  ['BPAY', 'icon-ivu-symbol'],
  ['CREDIT_CARD', 'icon-credit-card'],
  ['PIX', 'icon-pix'],
])
