import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../../design_kit'
import { getLocale } from '../../texts/getLocale'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { afterPress } from '../dialogs/afterPress'
import type { ModalProps, QuantityOption } from './BasketLineView'
import { QuantityModal } from './QuantityModal'

/** The quantity of a product in the cart. A press opens the choice of another one, if there is any. */
export function QuantityPicker({ quantity, quantityOptions, isGiftProduct, ...picker }: QuantityPickerProps) {
  const { showModal, hideModal, onChangeQuantity, onRemoveProduct } = picker
  const label = <Text style={words}>{quantity} un.</Text>
  if (isGiftProduct || !quantityOptions.length) return <View style={box}>{label}</View>

  function choose(option: QuantityOption) {
    onChangeQuantity(option.quantity)
    hideModal()
  }
  const dialog = (
    <QuantityModal
      quantityOptions={quantityOptions}
      onQuantitySelected={choose}
      hideModal={hideModal}
      onRemoveProduct={onRemoveProduct}
      cover={picker.waiting}
    />
  )
  return (
    <LoadingWrapper
      accessibilityLabel={`${quantity} un., alterar quantidade: ${picker.productName}`}
      onPress={afterPress(() => showModal(dialog, { title: getLocale().quantity }))}
      isLoading={picker.isChangingQuantity}
      style={box}
    >
      {label}
      <Svg image="icon-arrow" width={14} height={14} fill="#333" />
    </LoadingWrapper>
  )
}
type QuantityPickerProps = ModalProps & {
  productName: string
  quantity: number
  quantityOptions: QuantityOption[]
  isGiftProduct?: boolean
  isChangingQuantity?: boolean
  onChangeQuantity: (quantity: number) => void
  /** Called for "remover" instead of `onChangeQuantity`. It also has to close the dialog. */
  onRemoveProduct?: () => void
  /** Drawn over the dialog while it is open. */
  waiting?: ReactNode
}

const box: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 6,
  width: 70,
  height: 40,
  borderRadius: 4,
  backgroundColor: '#f1f1f1',
}
const words: TextStyle = { fontSize: 13, color: '#333' }
