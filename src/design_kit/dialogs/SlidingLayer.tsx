import { useState } from 'react'
import { Modal } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SlidingSheet, type SlidingSheetProps } from './SlidingSheet'

/**
 * A layer over the whole screen whose content slides in when `visible` turns true, and out again when it turns false.
 * It never closes by itself: a back key, a swipe or a press beside the content only tells the owner.
 */
export function SlidingLayer({ visible, ...sheet }: SlidingLayerProps) {
  const [present, setPresent] = useState(visible)
  if (visible && !present) setPresent(true)
  if (!present) return null
  return (
    <Modal transparent onRequestClose={sheet.onBack}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <SlidingSheet {...sheet} visible={visible} onGone={() => setPresent(false)} />
      </GestureHandlerRootView>
    </Modal>
  )
}
export type SlidingLayerProps = Omit<SlidingSheetProps, 'onGone'>
