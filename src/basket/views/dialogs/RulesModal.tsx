/*
 * Shows HTML in a card over a backdrop, where both the cross and a press outside the card call
 * `hideModal`. The backdrop gets no label, since the cross already offers screen readers a way to
 * close.
 */
import { View, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { WebPage } from '../../../platform/WebPage'
import { Backdrop } from './Backdrop'
import { ModalCloseButton } from './ModalCloseButton'

/** A dialog with a published text. */
export const RulesModal = ({ htmlContent = '', hideModal }: RulesModalProps) => (
  <Backdrop onPress={hideModal}>
    <FadeIn visible duration={600} rise={40} style={card}>
      <ModalCloseButton onCloseModal={hideModal} color="#666" top={0} />
      <View style={{ flex: 1 }}>
        <WebPage content={htmlContent} style={{ flex: 1 }} />
      </View>
    </FadeIn>
  </Backdrop>
)
type RulesModalProps = { htmlContent?: string; hideModal: () => void }

/**
 * The percentages keep a margin on small screens: a width of 360 gives a card of about 331, while
 * 400 would give 368 and is held at 350.
 */
const card: ViewStyle = {
  width: '92%',
  maxWidth: 350,
  height: 595,
  maxHeight: '92%',
  borderRadius: 4,
  backgroundColor: 'white',
}
