/*
 * Shows the thanks page for a sample order without paying for one.
 */
import { getConfig } from '../../../src/basket/config/getConfig'
import { getThanksInfo } from '../../../src/basket/thanks/thanksInfo'
import { basketStore } from '../../../src/basket/store/basketStore'
import { ThanksPage } from '../../../src/basket/thanks/ThanksScreen'
import { InBasket } from '../InBasket'
import { orderPlaced } from '../sampleOrder'
import type { Specimens } from '../specimen'

/**
 * The sample goes into a copy of the basket state, so the store itself keeps its own payment data.
 * `getState` reads once per render and does not subscribe to later changes.
 */
const Page = () => {
  const state = basketStore.getState()
  const order = getThanksInfo({ ...state, paymentDomain: { ...state.paymentDomain, data: orderPlaced } })
  return <ThanksPage order={order} termsDeepLink={getConfig().termsDeepLink} />
}

export const specimens: Specimens = {
  'paid by card, wallet and voucher': (
    <InBasket style={{ paddingTop: 0 }}>
      <Page />
    </InBasket>
  ),
}
