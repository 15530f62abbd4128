/*
 * Builds the page where the customer picks a return or an exchange for one order line, with a
 * seller notice that stays closed once dismissed, as that flag is local to the component. The
 * `screen` object holds the rules for a loaded answer: it turns the records into a list of
 * actions, or throws so that the failure action is dispatched instead.
 */
import { useState } from 'react'
import { BrandManager } from '../../../core/brand'
import { getReturnOrExchangeError, getReturnOrExchangeSuccess } from '../afterSalesSlice'
import { chooseWay } from '../chooseQuantity'
import { FeedbackBanner } from '../steps/FeedbackBanner'
import { FormCard } from '../steps/FormCard'
import { ReturnOrExchangeChoice } from '../steps/ReturnOrExchangeChoice'
import { useAfterSales } from '../useAfterSales'
import type { RecordScreen } from '../useRecord'
import { AfterSalesPage } from './AfterSalesPage'

/** Returns or exchanges a product line of an order. */
export function OrderExchangeScreen() {
  const { record, initialOptions } = useAfterSales()
  const [isNoticeClosed, setNoticeClosed] = useState(false)
  return (
    <AfterSalesPage
      screen={screen}
      way={initialOptions.id}
      notice={
        record.sellerInformation && (
          <FeedbackBanner
            message={record.sellerInformation}
            show={!isNoticeClosed}
            closeFeedback={() => setNoticeClosed(true)}
          />
        )
      }
      choice={
        <FormCard>
          <ReturnOrExchangeChoice />
        </FormCard>
      }
      next={`${BrandManager.brand}://orders`}
    />
  )
}

const screen: RecordScreen = {
  name: 'OrderExchange',
  show(records, first) {
    const [only, another] = first.initialOptions ?? []
    if (!only && !first.warningTitle) throw new Error('Pedido sem devolução nem troca')
    const shown = getReturnOrExchangeSuccess(records)
    // A lone option is chosen at once as index 0, after the success action has stored the records.
    // With two options only the success action is returned, and the customer chooses.
    return only && !another ? [shown, ...chooseWay(only, 0, first)] : [shown]
  },
  fail: getReturnOrExchangeError,
}
