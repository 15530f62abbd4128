import { ScrollView, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { screenHeight } from '../../../platform/screenSize'
import { getLocale } from '../../texts/getLocale'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { afterPress } from '../dialogs/afterPress'
import { Backdrop } from '../dialogs/Backdrop'
import type { QuantityOption } from './BasketLineView'

/** The quantities to choose from. */
export function QuantityModal({
  quantityOptions,
  onQuantitySelected,
  hideModal,
  onRemoveProduct,
}: QuantityModalProps) {
  const press = (option: QuantityOption) =>
    option.quantity === 0 && onRemoveProduct ? onRemoveProduct : afterPress(() => onQuantitySelected(option))
  return (
    <Backdrop onPress={hideModal}>
      <FadeIn visible duration={600} rise={40} style={panel}>
        <Text style={title}>{getLocale().quantity}</Text>
        <ScrollView>
          {quantityOptions.map((option) => (
            <LoadingWrapper key={option.quantity} onPress={press(option)} style={row}>
              <Text style={words}>{option.quantityMessage}</Text>
            </LoadingWrapper>
          ))}
        </ScrollView>
      </FadeIn>
    </Backdrop>
  )
}
type QuantityModalProps = {
  quantityOptions: QuantityOption[]
  onQuantitySelected: (option: QuantityOption) => void
  hideModal?: () => void
  onRemoveProduct?: () => void
}

const panel: ViewStyle = {
  width: 160,
  maxHeight: screenHeight() * 0.85,
  paddingVertical: 12,
  borderRadius: 4,
  backgroundColor: 'white',
}
const title: TextStyle = {
  fontSize: 22,
  fontWeight: '500',
  textAlign: 'center',
  color: '#333',
  marginBottom: 8,
}
const row: ViewStyle = { height: 40, alignItems: 'center', justifyContent: 'center' }
const words: TextStyle = { textAlign: 'center' }
