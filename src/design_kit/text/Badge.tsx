/*
 * Draws a small badge in one of three forms: a label on a coloured pill, a stamp, or a picture in
 * place of the label. The variant and the brand give the box, ink and padding through the helpers
 * of `badgeLooks`. The pill is built first and then returned bare, in a plain wrapper, or in a
 * touchable one, depending on its form and on whether `onPress` is given.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Svg, type SvgProps } from '../icons/Svg'
import { Image } from '../primitives/Image'
import { fontSizeOf, Text, type TextProps } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { View, type ViewProps } from '../primitives/View'
import { useTheme, type DesignTheme, type Theme } from '../theme/theme'
import type { ByBrand } from '../tokens/byBrand'
import { badgeBox, badgeInk, badgePadding, type BadgeVariant } from './badgeLooks'

/** A short label on a coloured pill, a stamp that can be pressed, or a small picture. */
export function Badge(props: BadgeProps) {
  const { theme: given, variant = 'default', rounded = true, arrow, icon, image, imageLabel, ...rest } = props
  // The remaining view properties, such as `testID`, go to the pill itself and not to the wrapper
  // around it.
  const { color, onPress, style, children, ...box } = rest
  const theme = useTheme(given)
  // Tells the form, not whether there is a handler: a stamp without `onPress` counts too, and so
  // loses the rounding.
  const pressable = variant === 'stamp' || Boolean(image)
  // The order of the styles matters. `picture` must follow `badgePadding` to set the side paddings
  // back to 0, and the caller's `style` comes last so that it wins. An `icon` takes the arrow's
  // place even when it has no image to show.
  const badge = (
    <View
      {...box}
      style={[
        pill,
        badgePadding(theme, arrow),
        image ? picture : badgeBox(theme, variant),
        rounded && !pressable && { borderRadius: 4 },
        icon && { flexDirection: 'row', columnGap: 5 },
        style,
      ]}
    >
      {icon
        ? icon.image && <Svg theme={theme} {...icon} />
        : arrow && <Arrow theme={theme} variant={variant} />}
      {image ? (
        <Image theme={theme} src={image} imageLabel={imageLabel} style={filling} />
      ) : (
        <Text
          theme={theme}
          color={color}
          style={[badgeInk(theme, variant), { fontSize: fontSizeOf(theme, 'xxs') }]}
        >
          {children}
        </Text>
      )}
    </View>
  )
  if (!pressable) return badge
  // The same wrapper style as on the touchable one keeps the layout equal with and without a
  // handler.
  if (!onPress) return <View style={stamp}>{badge}</View>
  return (
    <Touchable theme={theme} feedback={false} onPress={onPress} style={stamp}>
      {badge}
    </Touchable>
  )
}
type BadgeProps = ViewProps & {
  children?: ReactNode
  variant?: BadgeVariant
  /**
   * Has an effect on plain badges only.
   */
  rounded?: boolean
  /** Points down before a discount. */
  arrow?: boolean
  icon?: SvgProps
  /** The address of a picture that takes the label's place. */
  image?: string
  imageLabel?: string
  color?: TextProps['color']
  /** Only stamps and pictures can be pressed. */
  onPress?: () => void
  theme?: DesignTheme
}

function Arrow({ theme, variant }: { theme: Theme; variant: BadgeVariant }) {
  // Grey on the "default" and "bordered" variants, white on all others.
  const fill = variant === 'default' || variant === 'bordered' ? '#666' : 'white'
  return (
    <View style={[lead, arrowPlaces[theme.brand]]}>
      <Svg theme={theme} image="icon-arrow-discount" width={10} height={10} fill={fill} />
    </View>
  )
}

/**
 * Small shifts per brand, laid over `lead`.
 */
const arrowPlaces: ByBrand<ViewStyle> = {
  ovra: { top: 6, width: 10 },
  teka: { top: 5, width: 10 },
  pilo: { top: 6, width: 12 },
  vrun: { top: 6, width: 10 },
}
const pill: ViewStyle = {
  position: 'relative',
  minHeight: 22,
  alignSelf: 'flex-start',
  alignItems: 'center',
  justifyContent: 'center',
}
const picture: ViewStyle = { width: 50, height: 50, paddingLeft: 0, paddingRight: 0 }
/**
 * `as const` keeps "100%" a literal type; widened to string it would not fit a style's width.
 */
const filling = { width: '100%', height: '100%', flexBasis: 50, flexShrink: 1 } as const
const stamp: ViewStyle = { flexDirection: 'row', flexShrink: 1 }
/**
 * Out of the flow, so the arrow doesn't push the label aside; `badgePadding` is told of the arrow
 * for that reason.
 */
const lead: ViewStyle = { position: 'absolute', left: 5, height: 10, marginRight: 5 }
