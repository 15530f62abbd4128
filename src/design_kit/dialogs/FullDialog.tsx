import { Modal, type ModalProps } from 'react-native'
import { useBackKey } from '../../core/shell'

/** Covers the whole screen. The back key asks its owner to close it. */
export function FullDialog({ visible = true, onClose, ...props }: FullDialogProps) {
  useBackKey(onClose, visible)
  return <Modal animationType="fade" {...props} visible={visible} onRequestClose={onClose} />
}
type FullDialogProps = Omit<ModalProps, 'onRequestClose'> & { onClose: () => void }
