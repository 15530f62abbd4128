import type { ModalState } from '../store/page/modal'

/** What every dialog gets. It shows while `show` says so, and asks to be hidden. */
export type DialogProps = {
  readonly productId: string
  readonly params?: ModalState['params']
  readonly show: boolean
  readonly onHide: () => void
}
