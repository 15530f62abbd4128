/*
 * Layers a panel's style in an order where later parts win: the white base with its elevation, the
 * inset when the variant is "primary", then the caller's style. Any other variant gets the base
 * alone.
 */
import type { ViewStyle } from 'react-native'
import { raised } from '../../platform/raised'
import { View, type ViewProps } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme, type Theme } from '../theme/theme'
import type { ByBrand } from '../tokens/byBrand'

/** The white panel of a page's section; "primary" is padded and stands off from its neighbours. */
export function Card({ variant = 'default', elevation, theme: given, style, ...props }: CardProps) {
  const theme = useTheme(given)
  return (
    <View
      {...props}
      style={[
        { flexBasis: '100%', backgroundColor: 'white', ...raised(elevation ?? elevations[theme.brand]) },
        variant === 'primary' && inset(theme),
        style,
      ]}
    />
  )
}
export type CardProps = ViewProps & { variant?: string; elevation?: number; theme?: DesignTheme }

/**
 * Used only when the caller gives no elevation; an explicit 0 is kept by `??` and flattens a
 * "teka" card too.
 */
const elevations: ByBrand<number> = { ovra: 0, teka: 3, pilo: 0, vrun: 0 }
/**
 * The brand's frame is spread last, so it can replace the padding and margins set above it.
 */
const inset = (theme: Theme): ViewStyle => ({
  padding: spaceOf(theme, 'xs'),
  marginVertical: spaceOf(theme, 'xs'),
  marginHorizontal: spaceOf(theme, 'xxs'),
  ...theme.looks.cardFrame[theme.brand],
})
