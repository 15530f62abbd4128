import { View } from 'react-native'
import { useIsInFront } from '../../core/navigation'
import { FullDialog } from '../../design_kit'
import type { ModalSlice } from '../store/modal'
import { modalProps } from '../store/modalProps'
import { useBasketState } from '../store/useBasketState'

/** The one dialog that any part of the basket can show over it. Of several open baskets, the one in front shows it. */
export function BasketModal() {
  const { modal } = useBasketState()
  const isInFront = useIsInFront()
  return modal.visibility && isInFront && <BasketModalView {...modal} />
}

/** The view draws its own backdrop. */
function BasketModalView({ title, component, closeHandler = modalProps.hideModal }: ModalSlice) {
  return (
    <FullDialog aria-label={title} transparent animationType="none" onClose={closeHandler}>
      <View style={{ flex: 1 }}>{component}</View>
    </FullDialog>
  )
}
