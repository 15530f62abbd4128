import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { SafeAreaView } from '../../design_kit'
import { WebPage } from '../../platform/WebPage'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { BrandButton } from '../views/BrandButton'
import { ModalCloseButton } from '../views/dialogs/ModalCloseButton'

/** The published text about the subscription. The body's class tells the page that it shows in the basket. */
export function PrimeContentModal({ content = '', isTrial, onSubscribe, onClose }: PrimeContentModalProps) {
  const { tessikModal } = useBasketTheme()
  const { backgroundColor, closeButtonColor } = isTrial ? trialLook : tessikModal
  return (
    <SafeAreaView style={{ flex: 1, backgroundColor }}>
      <ModalCloseButton onCloseModal={onClose} color={closeButtonColor} />
      <WebPage content={`<body class="modalOnBasket">${content}`} style={{ flex: 1, backgroundColor }} />
      <SubscriptionChoice onSubscribe={onSubscribe} onClose={onClose} />
    </SafeAreaView>
  )
}
type PrimeContentModalProps = Choice & { content?: string; isTrial: boolean }

/** Empty for brands that don't sell the subscription here. */
function SubscriptionChoice({ onSubscribe, onClose }: Choice) {
  const { acceptPrimeModal, refusePrimeModal = '' } = getLocale()
  const [isSubscribing, setSubscribing] = useState(false)
  if (!acceptPrimeModal) return null
  function subscribe() {
    setSubscribing(true)
    void onSubscribe().finally(() => setSubscribing(false))
  }
  return (
    <View style={foot}>
      <BrandButton label={acceptPrimeModal} isLoading={isSubscribing} onPress={subscribe} />
      <BrandButton secondary label={refusePrimeModal} onPress={onClose} />
    </View>
  )
}
type Choice = { onSubscribe: () => Promise<unknown>; onClose: () => void }

const trialLook = { backgroundColor: 'white', closeButtonColor: '#000' }
const foot: ViewStyle = { padding: 16, paddingBottom: 0, backgroundColor: 'white' }
