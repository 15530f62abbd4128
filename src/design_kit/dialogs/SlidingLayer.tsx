import { Modal } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { useDialogTurn, WindowHolder } from '../../platform/useDialogTurn'
import { SlidingSheet, type SlidingSheetProps } from './SlidingSheet'

/**
 * A layer over the whole screen whose content slides in when `visible` turns true, and out again when it turns false.
 * It never closes by itself: a back key, a swipe or a press beside the content only tells the owner.
 */
export function SlidingLayer({ visible, 'aria-label': name, ...sheet }: SlidingLayerProps) {
  const { present, isOpen, onGone, holder } = useDialogTurn(visible)
  if (!present) return null
  return (
    <Modal aria-label={name} transparent onRequestClose={sheet.onBack}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <WindowHolder value={holder}>
          <SlidingSheet {...sheet} visible={isOpen} onGone={onGone} />
        </WindowHolder>
      </GestureHandlerRootView>
    </Modal>
  )
}
export type SlidingLayerProps = Omit<SlidingSheetProps, 'onGone'> & {
  /** What is read aloud as it opens. */
  'aria-label': string | undefined
}
