import { Modal, type ModalProps } from 'react-native'
import { useBackKey } from '../../core/shell'
import { useDialogTurn, WindowHolder } from '../../platform/useDialogTurn'

/** Covers the whole screen. The back key asks its owner to close it. */
export function FullDialog(props: FullDialogProps) {
  const { visible = true, animationType = 'fade', onClose, children, ...more } = props
  useBackKey(onClose, visible)
  const { isOpen, onGone, holder } = useDialogTurn(visible, animationType !== 'none')
  return (
    <Modal
      animationType={animationType}
      {...more}
      visible={isOpen}
      onRequestClose={onClose}
      onDismiss={onGone}
    >
      <WindowHolder value={holder}>{children}</WindowHolder>
    </Modal>
  )
}
type FullDialogProps = Omit<ModalProps, 'onRequestClose' | 'onDismiss'> & {
  /** What is read aloud as it opens. */
  'aria-label': string | undefined
  onClose: () => void
}
