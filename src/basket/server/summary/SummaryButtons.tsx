/*
 * Picks the buttons below the costs by the action's behaviour and hands each press over to the
 * checkout, the store, the home page or the wallet. The fade around them takes its timing from the
 * caller: a delay of 1200 gives a duration of 600 and a rise of 40, while 0 gives 500 and no rise.
 * While a global fetch runs, the buttons show as loading.
 */
import { View, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { openHomePage } from '../../navigation/openers'
import { dispatchWalletButtonClickMetrics } from '../../session/analytics/dispatchers'
import { metricsCartOf } from '../../bff/readers'
import { useBffAction, useGlobalFetching } from '../../session/useBffAction'
import { useBffScreen } from '../../session/useBffScreen'
import { BFF_SCREENS } from '../../bff/vocabulary'
import { getLocale } from '../../texts/getLocale'
import { BrandButton } from '../../views/BrandButton'
import { WalletButton } from '../../views/summary/WalletButton'
import { onProceedToCheckout, onProceedToStore, onProceedToWallet } from './handOvers'
import { SUMMARY_ACTIONS, type SummaryAction } from './summaryPayload'

/** The buttons for the next step that the back end offers. In an empty basket they appear later. */
export const SummaryButtons = ({ action, delay }: { action: SummaryAction; delay: number }) => (
  <FadeIn visible duration={delay ? 600 : 500} delay={delay} rise={delay && 40}>
    <Buttons action={action} />
  </FadeIn>
)

function Buttons({ action }: { action: SummaryAction }) {
  const { all: isLoading } = useGlobalFetching()
  const { brand = '', buy, continue: goOn, payment } = getLocale()
  const { addMoreProducts, chooseMoreProducts } = payment.summary
  // Shared by the plain button and the one beside the wallet, so both pass on the same action with
  // its payment data.
  const checkOut = () => onProceedToCheckout(action)
  // An action without a behaviour counts as GO_TO_PAYMENT. The mapper turns missing actions into
  // an empty object, so a summary without them still gets a button.
  switch (action.behaviour ?? SUMMARY_ACTIONS.GO_TO_PAYMENT) {
    case SUMMARY_ACTIONS.GO_TO_PAYMENT:
      return <BrandButton label={goOn} isLoading={isLoading} onPress={checkOut} />
    case SUMMARY_ACTIONS.HAS_WALLET:
      return (
        <View style={pair}>
          <View style={half}>
            <PayWithWallet action={action} isLoading={isLoading} />
          </View>
          <View style={half}>
            <BrandButton label={buy} isLoading={isLoading} onPress={checkOut} />
          </View>
        </View>
      )
    case SUMMARY_ACTIONS.NOT_REACHED_MINIMUM_CART_VALUE:
      return (
        <BrandButton
          secondary
          label={addMoreProducts}
          isLoading={isLoading}
          onPress={() => onProceedToStore(action)}
        />
      )
    // This step needs nothing from the action's payload: the home page is opened by brand alone.
    case SUMMARY_ACTIONS.ONLY_OUT_OF_STOCK_PRODUCTS:
      return (
        <BrandButton
          secondary
          label={chooseMoreProducts}
          isLoading={isLoading}
          onPress={() => openHomePage(brand)}
        />
      )
    // A behaviour that is present but unknown gets no button, unlike a missing one.
    default:
      return null
  }
}

/**
 * A component of its own, so that its hooks run only when the wallet is offered; they couldn't be
 * called inside a case of the switch.
 */
function PayWithWallet({ action, isLoading }: { action: SummaryAction; isLoading: boolean }) {
  const { data } = useBffScreen(BFF_SCREENS.BASKET)
  // The click is recorded as the request starts, whatever its outcome. On success the answer
  // decides between the wallet and the checkout; on failure the checkout opens, so the customer
  // can still pay.
  const [finalize] = useBffAction(BFF_SCREENS.BASKET, 'FINALIZE_WITH_WALLET', {
    onMutate: () => void dispatchWalletButtonClickMetrics(metricsCartOf(data) ?? {}),
    onSuccess: (answer) => onProceedToWallet(answer, action),
    onError: () => onProceedToCheckout(action),
  })
  return <WalletButton isLoading={isLoading} onPress={() => finalize()} />
}

const pair: ViewStyle = { flexDirection: 'row', gap: 10 }
const half: ViewStyle = { flex: 1 }
