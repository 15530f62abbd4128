/*
 * Puts together the kit's button from an outer box and a `PushButton` inside it. The outer box
 * carries the variant's background, border, shadow and the dimming; the inner one gets the text
 * style, padding, label, icon and press. Looks are worked out from theme, variant and size, and
 * the custom props take the place of single results.
 */
import type { ReactNode } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { fontSizeOf, Text } from '../primitives/Text'
import { caseOf } from '../theme/caseOf'
import { useTheme, type DesignTheme } from '../theme/theme'
import type { ButtonSize, ButtonVariant } from './buttonLooks'
import { boldVariants, buttonBox, buttonInk, buttonPadding, buttonShadow, labelLevel } from './buttonStyles'
import { PushButton } from './PushButton'

/** The kit's push button. */
export function Button(props: ButtonProps) {
  // `color` falls back to `variant`, so `variant` has to be read before it in this pattern.
  const { theme: given, value, variant = 'default', size = 'md', color = variant, icon, ...rest } = props
  const { disabled, loading, extended = false, fullWidth, shadow, href, onPress, style, ...more } = rest
  const {
    textSize,
    customPadding,
    customSvgMargin,
    contentDirection = 'row',
    noMargin,
    'aria-label': name,
    ...box
  } = more
  const theme = useTheme(given)
  // One ink colours the label, the icon and the spinner alike.
  const ink = buttonInk(theme, color)
  // The icon is handed over as what comes after the label, so standing before it is done by
  // reversing the row. `contentDirection` has no effect then.
  const before = icon?.position === 'before'
  return (
    <View
      {...box}
      style={[
        outer,
        buttonBox(theme, variant),
        buttonShadow(theme, variant, shadow),
        disabled && { opacity: 0.5 },
        fullWidth && { width: '100%' },
        style,
      ]}
    >
      <PushButton
        theme={theme}
        look={{
          Text,
          text: {
            color: ink,
            fontSize: textSize ?? fontSizeOf(theme, labelLevel(theme, size)),
            fontWeight: boldVariants[theme.brand].includes(variant) ? 'bold' : undefined,
            textAlign: 'center',
          },
          box: [
            { flexDirection: before ? 'row-reverse' : contentDirection },
            customPadding
              ? lengthsOf('padding', customPadding)
              : buttonPadding(theme, variant, size, extended),
          ],
          spinner: ink,
        }}
        label={typeof value === 'string' ? caseOf(theme, value) : value}
        after={
          icon?.image && (
            <View style={customSvgMargin ? lengthsOf('margin', customSvgMargin) : !noMargin && gap(before)}>
              <Svg theme={theme} image={icon.image} width={icon.width} height={icon.height} fill={ink} />
            </View>
          )
        }
        aria-label={name ?? (loading && typeof value === 'string' ? value : undefined)}
        isBusy={loading}
        isDisabled={disabled}
        href={href}
        onPress={onPress}
      />
    </View>
  )
}
export type ButtonProps = ViewProps & {
  /**
   * Only a string gets the theme's letter case; any other node is passed on as it is.
   */
  value?: ReactNode
  variant?: ButtonVariant
  size?: ButtonSize
  /**
   * The variant whose ink is used, for a label coloured unlike its box.
   */
  color?: ButtonVariant
  icon?: { image?: string; position?: 'before' | 'after'; width?: number; height?: number }
  disabled?: boolean
  /**
   * Meanwhile a string `value` also becomes the accessible name, unless `aria-label` is given.
   */
  loading?: boolean
  extended?: boolean
  fullWidth?: boolean
  shadow?: boolean
  href?: string
  onPress?: () => void
  textSize?: number
  /**
   * Replaces the padding that variant, size and `extended` would give, rather than adding to it.
   */
  customPadding?: string
  customSvgMargin?: string
  contentDirection?: 'row' | 'column'
  /**
   * Drops the gap between icon and label; `customSvgMargin` wins over it.
   */
  noMargin?: boolean
  theme?: DesignTheme
}

const outer: ViewStyle = { minWidth: 50, overflow: 'hidden' }
/**
 * The margin goes on the side facing the label: right of an icon that stands before it, left of
 * one that follows.
 */
const gap = (before: boolean): ViewStyle => (before ? { marginRight: 10 } : { marginLeft: 10 })

/** Reads "0px 14px" and its like (one to four lengths, top first) as a native padding or margin. */
function lengthsOf(property: 'padding' | 'margin', text: string): ViewStyle {
  // Missing lengths copy earlier ones, as in CSS, so the order of the defaults matters. "0px 14px"
  // gives top 0 and right 14, then bottom 0 from top and left 14 from right. `parseFloat` drops
  // the unit.
  const [top = 0, right = top, bottom = top, left = right] = text.trim().split(/\s+/).map(parseFloat)
  return {
    [`${property}Top`]: top,
    [`${property}Right`]: right,
    [`${property}Bottom`]: bottom,
    [`${property}Left`]: left,
  }
}
