/*
 * Draws a pressable arrow and word in one of two looks that `isPlain` picks by brand: a gray arrow
 * with "anterior", or an arrow in the primary colour with a bold "Anterior".
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { Svg, Touchable } from '../../design_kit'

/** Back to the question before. */
export function BackRow({ onPress }: { onPress: () => void }) {
  // Read on drawing, not on import, so the brand of the moment counts.
  const { brand, colors, font } = BrandManager
  const size = { fontSize: font.size.md }
  const icon = isPlain[brand]
    ? { image: 'icon-arrow', fill: colors.gray }
    : { image: 'icon-arrow-discount', fill: colors.primary }
  return (
    <Touchable onPress={onPress} style={row}>
      <Svg {...icon} width={17} height={17} rotate={90} />
      <Text style={isPlain[brand] ? size : [size, bold]}>{isPlain[brand] ? 'anterior' : 'Anterior'}</Text>
    </Touchable>
  )
}

const row: ViewStyle = {
  alignSelf: 'flex-start',
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 6,
  paddingHorizontal: 12,
}
const bold: TextStyle = { fontWeight: 'bold', color: 'black' }
/**
 * A record over `BrandKey`, so a new brand doesn't compile until it gets a look here.
 */
const isPlain: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
