/*
 * Sets up the shared after-sales page for a cancellation. The way is fixed, so the page can show
 * the form without asking for a choice first. On iOS the link ends in `/dismiss`, which keeps the
 * page from closing the container itself before it opens the link.
 */
import { BrandManager } from '../../../core/brand'
import { osName } from '../../../platform/os'
import { getCanceledError, getCanceledSuccess, setCancelValue } from '../afterSalesSlice'
import { chooseOnlyQuantity } from '../chooseQuantity'
import type { RecordScreen } from '../useRecord'
import { AfterSalesPage } from './AfterSalesPage'

/** Cancels a product line of an order. */
export const OrderCanceledScreen = () => (
  <AfterSalesPage
    screen={screen}
    way="CANCEL"
    next={`${BrandManager.brand}://orders${osName === 'ios' ? '/dismiss' : ''}`}
  />
)

/**
 * Defined outside the component, so each render passes the same object on to `useRecord`.
 */
const screen: RecordScreen = {
  name: 'OrderCanceled',
  show: (records, first) => [
    getCanceledSuccess(records),
    setCancelValue(first.productObj),
    ...chooseOnlyQuantity('CANCEL', first),
  ],
  fail: getCanceledError,
}
