/*
 * Shows a sliding panel that pays with the saved card, and offers ways out to the shell's checkout
 * and to the freight screen. The panel itself keeps only the typed code, whether buying was tried
 * and whether the checkout is being opened; the rest comes from the basket's state. Buying starts
 * placeOrder, and its outcome returns through that state: a refusal appears in the error bar, and
 * ORDER_PLACED closes the panel.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Keyboard, ScrollView, View, type ViewStyle } from 'react-native'
import { logFailure } from '../../core/failures'
import { Svg } from '../../design_kit'
import { AboveKeyboard } from '../../platform/AboveKeyboard'
import { osName } from '../../platform/os'
import { proceedToLegacyCheckout } from '../navigation/checkout'
import { navigateBack, navigateTo } from '../navigation/navigation'
import { ROUTES } from '../navigation/routes'
import { dispatchMetricPageLoad } from '../session/analytics/dispatchers'
import { basketStore } from '../store/basketStore'
import { useBasketState } from '../store/useBasketState'
import { getLocale } from '../texts/getLocale'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { BrandButton } from '../views/BrandButton'
import { OrderSums } from '../views/summary/OrderSums'
import { openInstallments } from './InstallmentsPicker'
import { PaymentErrorBar } from './PaymentErrorBar'
import { createPaymentScreenLoadEvent } from './paymentEvents'
import {
  getPaymentError,
  getPaymentMethodCard,
  getSelectedInstallment,
  getSummaryInfo,
  isFetching,
} from './paymentSelectors'
import { placeOrder } from './placeOrder'
import { SavedCardPayment } from './SavedCardPayment'
import { useSecurityCode } from './useSecurityCode'
import { useSlidingPanel } from './useSlidingPanel'

/** Express payment with the card that the customer paid with before. */
export function PaymentModal() {
  const state = useBasketState()
  const card = getPaymentMethodCard(state)
  const { place, leave } = useSlidingPanel()
  const { code, type, isWhole } = useSecurityCode(card.securityCodeLength)
  // Never goes back to false. The missing code is thus not reported before the first press, but
  // afterwards the message goes and comes with each change that makes the code whole or not.
  const [wasPressed, setPressed] = useState(false)
  const [isHandingOver, setHandingOver] = useState(false)
  const lacksCode = wasPressed && !isWhole
  // Takes precedence in the bar: with both a refusal and an incomplete code, the refusal's text
  // shows while the field is still highlighted.
  const refusal = getPaymentError(state)

  const close = () => leave(1200, osName === 'ios' ? 0 : 400, navigateBack)
  // Lets the effect call the close of the latest render without depending on it. As close is a new
  // function in each render, listing it would run the effect each time and close the panel
  // repeatedly.
  const closeAfterOrder = useEffectEvent(close)
  const isOrderPlaced = state.paymentDomain.data?.current === 'ORDER_PLACED'
  useEffect(() => {
    if (isOrderPlaced) closeAfterOrder()
  }, [isOrderPlaced])

  function buy() {
    Keyboard.dismiss()
    setPressed(true)
    // An incomplete code sends nothing; the press then only brings up the message and the
    // highlight.
    if (isWhole) void placeOrder()
  }
  function payOtherwise() {
    setHandingOver(true)
    // The checkout function is async, so an error thrown by the shell arrives here as a rejection,
    // which would otherwise go unhandled.
    proceedToLegacyCheckout().catch((failure: unknown) => logFailure('proceedToCheckout', failure))
    // The timer and not the promise ends the loading state, so the button shows it for 1.5 seconds
    // even if the checkout fails at once.
    setTimeout(() => setHandingOver(false), 1500)
  }
  function changeDelivery() {
    leave(500, 0, () => {
      navigateBack()
      // Waits until 550 ms after going back, so that the freight screen opens from the screen
      // below and not on top of the payment.
      setTimeout(() => navigateTo(ROUTES.FREIGHT), 550)
    })
  }
  // The page load is reported on layout, with the state that the store holds at that moment rather
  // than the one of this render.
  return (
    <AboveKeyboard
      onLayout={() => void dispatchMetricPageLoad(createPaymentScreenLoadEvent(basketStore.getState()))}
      contentStyle={{ justifyContent: 'flex-end' }}
    >
      <Animated.View style={{ maxHeight: '100%', transform: [{ translateY: place }] }}>
        {(refusal || lacksCode) && (
          <PaymentErrorBar code={refusal ? String(refusal.payload) : 'CVV_NOT_FILLED'} />
        )}
        <ScrollView keyboardShouldPersistTaps="handled" style={{ flexGrow: 0 }}>
          <View style={block}>
            <LoadingWrapper accessibilityLabel="Fechar" onPress={close} style={arrow}>
              <Svg image="icon-arrow" width={18} height={18} fill="#666" />
            </LoadingWrapper>
            <SavedCardPayment
              card={card}
              plan={getSelectedInstallment(state)}
              openInstallmentsModal={() => openInstallments(card.installments)}
              code={code}
              onCVVInserted={type}
              shouldHighlightCVVInput={lacksCode}
            />
            <LoadingWrapper onPress={payOtherwise} style={others}>
              <Text style={{ fontSize: 14 }}>{getLocale().payment.otherPaymentTypes}</Text>
              <Svg image="icon-right-arrow" width={14} height={14} fill="#666" />
            </LoadingWrapper>
          </View>
          <View style={[block, { marginTop: 8, paddingTop: 12 }]}>
            <OrderSums {...getSummaryInfo(state)} onFreight={changeDelivery} />
            <Animated.View style={{ transform: [{ translateY: place.interpolate(settling) }] }}>
              <BrandButton
                label="efetuar compra"
                isLoading={isFetching(state) || isHandingOver}
                onPress={buy}
                style={{ marginTop: 5 }}
              />
            </Animated.View>
          </View>
        </ScrollView>
      </Animated.View>
    </AboveKeyboard>
  )
}

/** The button comes closer to the sums while the panel rises. */
const settling = { inputRange: [0, 500], outputRange: [0, 20] }
const block: ViewStyle = { paddingHorizontal: 20, backgroundColor: 'white' }
const arrow: ViewStyle = { height: 44, alignItems: 'center', justifyContent: 'center' }
const others: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 48,
  marginTop: 12,
  borderTopWidth: 1,
  borderTopColor: '#e5e5e5',
}
