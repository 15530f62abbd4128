import { Modal, View } from 'react-native'
import { useBackKey } from '../../core/shell'
import { basketStore } from '../store/basketStore'
import { hideModalAction, type ModalSlice } from '../store/modal'
import { useBasketState } from '../store/useBasketState'

const hideModal = () => void basketStore.dispatch(hideModalAction())

/** The one dialog that any part of the basket can show over it. */
export function BasketModal() {
  const { modal } = useBasketState()
  return modal.visibility && <BasketModalView {...modal} />
}

/** The view draws its own backdrop. */
function BasketModalView({ component, closeHandler = hideModal }: ModalSlice) {
  useBackKey(closeHandler)
  return (
    <Modal transparent onRequestClose={closeHandler}>
      <View style={{ flex: 1 }}>{component}</View>
    </Modal>
  )
}
