import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandText } from '../../text/BrandText'

/** One thing that the form asks for. */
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
/** What opens beside the title lies over the step. */
const heading: ViewStyle = { flexDirection: 'row', alignItems: 'center', zIndex: 1 }
const text: TextStyle = { flex: 1, fontSize: 15, lineHeight: 20, color: '#333' }
