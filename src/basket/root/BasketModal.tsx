import { View } from 'react-native'
import { FullDialog } from '../../design_kit'
import type { ModalSlice } from '../store/modal'
import { modalProps } from '../store/modalProps'
import { useBasketState } from '../store/useBasketState'

/** The one dialog that any part of the basket can show over it. */
export function BasketModal() {
  const { modal } = useBasketState()
  return modal.visibility && <BasketModalView {...modal} />
}

/** The view draws its own backdrop. */
function BasketModalView({ title, component, closeHandler = modalProps.hideModal }: ModalSlice) {
  return (
    <FullDialog aria-label={title} transparent animationType="none" onClose={closeHandler}>
      <View style={{ flex: 1 }}>{component}</View>
    </FullDialog>
  )
}
