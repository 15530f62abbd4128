import { Modal, type ModalProps } from 'react-native'
import { useBackKey } from '../../core/shell'
import { useWindow } from '../../platform/useWindow'

/** Covers the whole screen. The back key asks its owner to close it. */
export function FullDialog({ visible = true, animationType = 'fade', onClose, ...props }: FullDialogProps) {
  useBackKey(onClose, visible)
  const { isOpen, onGone } = useWindow(visible, animationType !== 'none')
  return (
    <Modal
      animationType={animationType}
      {...props}
      visible={isOpen}
      onRequestClose={onClose}
      onDismiss={onGone}
    />
  )
}
type FullDialogProps = Omit<ModalProps, 'onRequestClose' | 'onDismiss'> & { onClose: () => void }
