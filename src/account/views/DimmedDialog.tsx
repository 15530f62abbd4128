import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { FullDialog } from '../../design_kit'

/** A box over the darkened screen, which only its own buttons close. */
export const DimmedDialog = ({ style, veil = 0.8, children }: DimmedDialogProps) => (
  <FullDialog transparent onClose={() => undefined}>
    <View style={[ground, { backgroundColor: `rgba(0,0,0,${veil})` }]}>
      <View style={[box, style]}>{children}</View>
    </View>
  </FullDialog>
)
type DimmedDialogProps = {
  style?: StyleProp<ViewStyle>
  /** How dark the screen behind it gets, up to 1. */
  veil?: number
  children: ReactNode
}

const ground: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
const box: ViewStyle = { width: '90%', maxWidth: 420, maxHeight: '94%', borderRadius: 6, overflow: 'hidden' }
