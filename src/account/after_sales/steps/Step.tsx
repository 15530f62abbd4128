import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandText } from '../../text/BrandText'

/** One question of the form. */
export const Step = ({ title, aside, children }: StepProps) => (
  <View style={step}>
    <View style={heading}>
      <BrandText accessibilityRole="header" content={title} fontType="bold" style={text} />
      {aside}
    </View>
    {children}
  </View>
)
type StepProps = { title?: string; aside?: ReactNode; children?: ReactNode }

const step: ViewStyle = { gap: 12 }
/** A hint that opens beside the title must lie over the content below. */
const heading: ViewStyle = { flexDirection: 'row', alignItems: 'center', zIndex: 1 }
const text: TextStyle = { flex: 1, fontSize: 15, lineHeight: 20, color: '#333' }
