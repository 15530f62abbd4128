import { View } from 'react-native'
import { WebPage } from '../../platform/WebPage'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { ModalCloseButton } from '../views/dialogs/ModalCloseButton'

/** What the subscription brings, as it is published. The class lets the text know where it stands. */
export function PrimeContentModal({ content = '', isTrial, onClose }: PrimeContentModalProps) {
  const { tessikModal } = useBasketTheme()
  const { backgroundColor, closeButtonColor } = isTrial ? trialLook : tessikModal
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <ModalCloseButton onCloseModal={onClose} color={closeButtonColor} />
      <WebPage content={`<body class="modalOnBasket">${content}`} style={{ flex: 1, backgroundColor }} />
    </View>
  )
}
type PrimeContentModalProps = { content?: string; isTrial: boolean; onClose: () => void }

const trialLook = { backgroundColor: 'white', closeButtonColor: '#000' }
