/*
 * Runs a payment with a saved card inside the gallery. `Ground` starts `pay` when it mounts, which
 * writes the settings, fills the cart, creates a session and opens the payment dialog above it.
 * The dialog and `Ground` share the basket store, so `Ground` can show the thanks once the order
 * is placed.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { getConfig } from '../../../src/basket/config/getConfig'
import { basketNavigation, navigateTo } from '../../../src/basket/navigation/navigation'
import { ROUTES } from '../../../src/basket/navigation/routes'
import { goToPayment } from '../../../src/basket/payment/proceed'
import { BasketModal } from '../../../src/basket/root/BasketModal'
import { loadAppDomain } from '../../../src/basket/services/loadAppDomain'
import { createAppSessionStateless } from '../../../src/basket/session/createSession'
import { queryCache, queryKeys } from '../../../src/basket/session/queryCache'
import { basketStore } from '../../../src/basket/store/basketStore'
import { configActionCreators } from '../../../src/basket/store/config'
import { actionCreators } from '../../../src/basket/store/paymentDomain'
import { useBasketState } from '../../../src/basket/store/useBasketState'
import { PaymentModal } from '../../../src/basket/payment/PaymentModal'
import { ThanksScreen } from '../../../src/basket/thanks/ThanksScreen'
import { BrandManager } from '../../../src/core/brand'
import { NavigationRoot, Stack } from '../../../src/core/navigation'
import { Button } from '../../../src/design_kit'
import type { SimulatedShell } from '../../shell'
import { basketSettings } from '../../shell/basketSettings'
import { InBasket } from '../InBasket'
import type { Specimens } from '../specimen'

const television = '129200300'

/** Puts a television into the cart, and opens the session's own payment. */
async function pay() {
  const { brand } = BrandManager
  const settings = { brand, ...basketSettings(`${location.origin}/worlds/gallery`, brand) }
  // Turns on the payment within the app, whatever `getConfig` makes of the settings.
  const config = { ...getConfig(settings), enableBFF: true, enablePayment: true }
  // The configuration goes into both the query cache and the store, before any later step that may
  // look it up.
  queryCache().setQueryData(queryKeys.config, config)
  basketStore.dispatch(configActionCreators.createFulfilledAction(config))
  // Awaited, because the session created below should find the television in the cart. Each press
  // of the button adds it once more.
  await (window.shell as SimulatedShell).addToCart({ sku: television })
  await loadAppDomain()
  basketStore.dispatch(actionCreators.BFF.createFulfilledAction(await createAppSessionStateless()))
  // The state is read only now, after the session was dispatched, as `getState` returns the state
  // of that moment.
  goToPayment(basketStore.getState())
  navigateTo(ROUTES.PAYMENT)
}

/** The screen below the dialog. It shows the order once that is placed. */
function Ground() {
  // `void` matters here: an effect may return just a clean-up function, and `pay` returns a
  // promise. The empty list runs it once per mount.
  useEffect(() => void pay(), [])
  // `data` is missing until a session has been stored, hence the `?.`.
  const isPlaced = useBasketState().paymentDomain.data?.current === 'ORDER_PLACED'
  return (
    <View style={{ flex: 1 }}>
      <Button value="pagar" onPress={() => void pay()} />
      {isPlaced && <ThanksScreen />}
    </View>
  )
}
const routes = { BASKET: { screen: Ground }, PAYMENT: { screen: PaymentModal, isDialog: true } }

export const specimens: Specimens = {
  'with a saved card; the code 000 is refused': (
    <InBasket style={{ height: 640, paddingTop: 0 }}>
      <NavigationRoot navigation={basketNavigation}>
        <Stack routes={routes} first="BASKET" />
      </NavigationRoot>
      <BasketModal />
    </InBasket>
  ),
}
