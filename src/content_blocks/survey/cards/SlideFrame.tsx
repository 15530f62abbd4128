import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'

/** A slide of the survey: in one brand on grey, in the others on the card's white. */
export function SlideFrame({ isGrey = BrandManager.isPilo, children }: SlideFrameProps) {
  return (
    <View style={[slide, isGrey && { backgroundColor: BrandManager.colors.lighterGray }]}>{children}</View>
  )
}
type SlideFrameProps = { isGrey?: boolean; children: ReactNode }

export const Heading = ({ children }: { children: ReactNode }) => (
  <Text style={[heading, { fontSize: BrandManager.font.size.xxxl }]}>{children}</Text>
)
export const Line = ({ children }: { children: ReactNode }) => (
  <Text style={[line, { fontSize: BrandManager.font.size.md }]}>{children}</Text>
)

const slide: ViewStyle = {
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 12,
  paddingHorizontal: 12,
  paddingVertical: 24,
}
const heading: TextStyle = { color: 'black', fontWeight: 'bold', textAlign: 'center' }
const line: TextStyle = { color: '#333', textAlign: 'center' }
