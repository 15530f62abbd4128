import { hideModal } from '../store/page/hideModal'
import { showModal } from '../store/page/modal'
import { usePageDispatch, usePageState } from '../store/usePageState'

/** Opens a dialog of the page, after the current one has closed. */
export function useOpenDialog(dialog: string) {
  const dispatch = usePageDispatch()
  const isBusy = usePageState(({ modal }) => Boolean(modal.visible))
  async function open() {
    if (isBusy) await dispatch(hideModal())
    dispatch(showModal(dialog))
  }
  return () => void open()
}
