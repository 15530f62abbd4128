import type { ReactNode } from 'react'
import { Modal, View, type StyleProp, type ViewStyle } from 'react-native'
import { useBackKey } from '../../core/shell'

/** A box over the darkened screen, which only its own buttons close: the back key changes nothing. */
export function DimmedDialog({ style, veil = 0.8, children }: DimmedDialogProps) {
  useBackKey(ignore)
  return (
    <Modal transparent animationType="fade" onRequestClose={ignore}>
      <View style={[ground, { backgroundColor: `rgba(0,0,0,${veil})` }]}>
        <View style={[box, style]}>{children}</View>
      </View>
    </Modal>
  )
}
type DimmedDialogProps = {
  style?: StyleProp<ViewStyle>
  /** How dark the screen behind it gets, up to 1. */
  veil?: number
  children: ReactNode
}

const ignore = () => undefined
const ground: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
const box: ViewStyle = { width: '90%', maxWidth: 420, borderRadius: 6, overflow: 'hidden' }
