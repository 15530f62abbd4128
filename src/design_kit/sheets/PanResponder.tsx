import { useState, type ReactNode } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { windowInsets } from '../../platform/windowInsets'
import { SlidingLayer } from '../dialogs/SlidingLayer'
import { SheetHandle } from './SheetHandle'

/** A sheet at the bottom of the screen. Its owner hides it when a tap beside it, a swipe down or the back key asks for it. */
export function PanResponder({ visible = false, onHide, children, ...name }: PanResponderProps) {
  // Scrolled content takes the drag down for itself.
  const [atTop, setAtTop] = useState(true)
  if (!visible && !atTop) setAtTop(true)
  return (
    <SlidingLayer
      aria-label={name['aria-label']}
      visible={visible}
      onBack={onHide}
      onBackdropPress={onHide}
      swipeDirection={atTop ? 'down' : null}
      onSwipe={onHide}
      style={bottom}
    >
      <View style={[panel, { paddingBottom: 15 + windowInsets().bottom }]}>
        <SheetHandle onSwipe={onHide} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y <= 0)}
          style={content}
        >
          {children}
        </ScrollView>
      </View>
    </SlidingLayer>
  )
}
type PanResponderProps = {
  visible?: boolean
  onHide?: () => void
  children?: ReactNode
  'aria-label'?: string
  /** A sheet has one look: what other dialogs are asked for is ignored. */
  dialog?: string | null
  spacing?: string | null
  size?: string
}

const bottom: ViewStyle = { justifyContent: 'flex-end', padding: 0, paddingTop: 150 }
const panel: ViewStyle = { flexShrink: 1, padding: 15, backgroundColor: 'white' }
const content: ViewStyle = { flexGrow: 0, flexShrink: 1 }
