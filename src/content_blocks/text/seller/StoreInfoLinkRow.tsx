/*
 * Draws one pressable row, its title at the left and an arrow at the right, with a thin line on
 * top. Colours and font size are read from BrandManager at each render, which is why they aren't
 * in the constant styles below.
 */
import { Image, type ImageStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'

export function StoreInfoLinkRow({ title, onPress, isFooter }: StoreInfoLinkRowProps) {
  const { colors, font } = BrandManager
  return (
    <Touchable onPress={onPress} style={[row, { borderTopColor: colors.lightGray }, isFooter && footer]}>
      <Text style={{ fontSize: font.size.sm, color: colors.darkGray }}>{title}</Text>
      <Image source={assets.arrowBold} resizeMode="contain" style={[arrow, { tintColor: colors.gray }]} />
    </Touchable>
  )
}
type StoreInfoLinkRowProps = { title: string; onPress: () => void; isFooter?: boolean }

const row: ViewStyle = {
  height: 56,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 24,
  borderTopWidth: 1,
  backgroundColor: 'white',
}
/**
 * For the last row, whose white background would otherwise end in square corners.
 */
const footer: ViewStyle = { borderBottomLeftRadius: 4, borderBottomRightRadius: 4 }
const arrow: ImageStyle = { width: 9, height: 20 }
