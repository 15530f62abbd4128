import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Svg, Touchable } from '../../design_kit'

/** Back to the question before. */
export function BackRow({ onPress }: { onPress: () => void }) {
  const { colors, font, isOvra } = BrandManager
  const size = { fontSize: font.size.md }
  const icon = isOvra
    ? { image: 'icon-arrow', fill: colors.gray }
    : { image: 'icon-arrow-discount', fill: colors.primary }
  return (
    <Touchable onPress={onPress} style={row}>
      <Svg {...icon} width={17} height={17} rotate={90} />
      <Text style={isOvra ? size : [size, bold]}>{isOvra ? 'anterior' : 'Anterior'}</Text>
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
