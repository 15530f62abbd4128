/*
 * Gives the survey's slides their common frame and text styles. Sizes and colours that depend on
 * the brand are read while drawing, and the rest is kept in constant styles.
 */
import type { ReactNode } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager, type BrandKey } from '../../../core/brand'

/** A slide of the survey, on grey or on the card's white. */
export function SlideFrame({ isGrey = isOnGrey[BrandManager.brand], children }: SlideFrameProps) {
  // The brand's ground is only a default: a slide that passes `isGrey`, as the review does,
  // overrides it.
  return (
    <View style={[slide, isGrey && { backgroundColor: BrandManager.colors.lighterGray }]}>{children}</View>
  )
}
type SlideFrameProps = { isGrey?: boolean; children: ReactNode }

/**
 * The size is added here and not in `heading`, which is made once when the module loads.
 */
export const Heading = ({ children }: { children: ReactNode }) => (
  <Text style={[heading, { fontSize: BrandManager.font.size.xxxl }]}>{children}</Text>
)
export const Line = ({ children }: { children: ReactNode }) => (
  <Text style={[line, { fontSize: BrandManager.font.size.md }]}>{children}</Text>
)

/**
 * Growing lets a short slide fill the height it is given, with its content in the middle.
 */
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
const isOnGrey: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
