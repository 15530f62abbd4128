import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { FullDialog } from '../../design_kit'
import { plainText } from '../text/brandMarks'

/** A box over the darkened screen, which only its own buttons close. */
export const DimmedDialog = ({ name = '', style, veil = 0.8, children }: DimmedDialogProps) => (
  <FullDialog aria-label={plainText(name, BrandManager.brand)} transparent onClose={() => undefined}>
    <View style={[ground, { backgroundColor: `rgba(0,0,0,${veil})` }]}>
      <View style={[box, style]}>{children}</View>
    </View>
  </FullDialog>
)
type DimmedDialogProps = {
  /** Announced by screen readers when the dialog opens. */
  name?: string
  style?: StyleProp<ViewStyle>
  /** The opacity of the dark layer behind the dialog, up to 1. */
  veil?: number
  children: ReactNode
}

const ground: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
const box: ViewStyle = { width: '90%', maxWidth: 420, maxHeight: '94%', borderRadius: 6, overflow: 'hidden' }
