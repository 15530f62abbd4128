import { Modal, type ModalProps } from '../dialogs/Modal'

/** A page that slides over the screen from the right; its header, the back key and a swipe to the right lead back. */
export function Navigation({ onHide, ...props }: NavigationProps) {
  return <Modal navigation dialog={null} swipeDirection="right" onSwipe={onHide} {...props} onHide={onHide} />
}
export type NavigationProps = ModalProps
