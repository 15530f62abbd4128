import { useEffect } from 'react'
import { NavigationRoot, Stack } from '../../../src/core/navigation'
import { Button } from '../../../src/design_kit'
import { basketNavigation, navigateTo } from '../../../src/basket/navigation/navigation'
import { ROUTES } from '../../../src/basket/navigation/routes'
import { BasketModal } from '../../../src/basket/root/BasketModal'
import { basketStore } from '../../../src/basket/store/basketStore'
import { actionCreators } from '../../../src/basket/store/paymentDomain'
import { PaymentModal } from '../../../src/basket/views/payment/PaymentModal'
import { InBasket } from '../InBasket'
import { paymentStep } from '../samplePayment'
import type { Specimens } from '../specimen'

function open() {
  basketStore.dispatch(actionCreators.BFF.createFulfilledAction(paymentStep))
  navigateTo(ROUTES.PAYMENT)
}

/** Lies below the dialog, and opens it again. */
function Ground() {
  useEffect(open, [])
  return <Button value="pagar" onPress={open} />
}
const routes = { BASKET: { screen: Ground }, PAYMENT: { screen: PaymentModal, isDialog: true } }

export const specimens: Specimens = {
  'with a saved card': (
    <InBasket style={{ height: 640, paddingTop: 0 }}>
      <NavigationRoot navigation={basketNavigation}>
        <Stack routes={routes} first="BASKET" />
      </NavigationRoot>
      <BasketModal />
    </InBasket>
  ),
}
