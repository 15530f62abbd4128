/*
 * Lays the picture over a centred basket in a square box, so the basket stays visible where there
 * is no picture to cover it.
 */
import { Image, View, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { groceryTheme } from '../ui/groceryTheme'

/** A market's logo, over a basket for those that have none. */
export const MarketLogo = ({ source, size = 70 }: { source?: string; size?: number }) => (
  <View style={[box, { width: size, height: size }]}>
    <Svg image="icon-basket" width={size / 2} height={size / 2} fill={groceryTheme.colors.primary} />
    {source && <Image source={{ uri: source }} resizeMode="cover" style={picture} />}
  </View>
)

/**
 * Clips the picture to the rounded corners.
 */
const box: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: groceryTheme.borderRadius.default,
  overflow: 'hidden',
  backgroundColor: groceryTheme.colors.lighterGrey,
}
/**
 * Out of the layout's flow, so the picture covers the basket instead of standing below it.
 */
const picture = { position: 'absolute', width: '100%', height: '100%' } as const
