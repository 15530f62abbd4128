/*
 * Gives views a way to control the dialog without a dispatch of their own, by sending the modal
 * actions to the shared store.
 */
import type { ReactNode } from 'react'
import { basketStore } from './basketStore'
import { hideModalAction, showModalAction, type ModalOptions } from './modal'

/** Opens and closes the basket's one dialog. */
export const modalProps = {
  // `void` drops the action that `dispatch` returns, so callers get nothing back.
  showModal: (view: ReactNode, options?: ModalOptions) =>
    void basketStore.dispatch(showModalAction(view, options)),
  hideModal: () => void basketStore.dispatch(hideModalAction()),
}
