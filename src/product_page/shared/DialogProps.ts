import type { ModalState } from '../store/page/modal'

/** The properties of every dialog. It is visible while `show` is true, and calls `onHide` to be closed. */
export type DialogProps = {
  readonly productId: string
  readonly params?: ModalState['params']
  readonly show: boolean
  readonly onHide: () => void
}
