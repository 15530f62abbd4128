import { Modal } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useWindow } from '../../platform/useWindow'
import { SlidingSheet, type SlidingSheetProps } from './SlidingSheet'

/**
 * A layer over the whole screen whose content slides in when `visible` turns true, and out again when it turns false.
 * It never closes by itself: a back key, a swipe or a press beside the content only tells the owner.
 */
export function SlidingLayer({ visible, 'aria-label': name, ...sheet }: SlidingLayerProps) {
  const { present, onGone } = useWindow(visible)
  if (!present) return null
  return (
    <Modal transparent aria-label={name} onRequestClose={sheet.onBack}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <SlidingSheet {...sheet} visible={visible} onGone={onGone} />
      </GestureHandlerRootView>
    </Modal>
  )
}
export type SlidingLayerProps = Omit<SlidingSheetProps, 'onGone'> & {
  /** What screen readers call it. */
  'aria-label'?: string
}
