/*
 * Picks a style by variant from `looks`, fills it in from the current theme and lays it on a view.
 * `Box` hands on only its variant, theme and children, so anything else given to it stops there,
 * while `BoxUI` passes its other props to the view.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { View, type ViewProps } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme, type Theme } from '../theme/theme'

/** Frames its content in one of four looks, which no caller's style changes. */
export function Box({ variant, theme, children }: BoxProps) {
  return (
    <BoxUI variant={variant} theme={theme}>
      {children}
    </BoxUI>
  )
}
type BoxProps = { variant?: BoxVariant; theme?: DesignTheme; children?: ReactNode }

/** The box's view, for callers that add to its style. */
export function BoxUI({ variant = 'default', theme: given, style, ...props }: ViewProps & BoxProps) {
  const theme = useTheme(given)
  // Later styles win, so the caller's comes last. The fallback catches a variant that isn't in the
  // table, such as one from untyped data; the parameter's default covers only `undefined`.
  return <View {...props} style={[{ flexBasis: '100%' }, (looks[variant] ?? looks.default)(theme), style]} />
}

type BoxVariant = 'default' | 'simple' | 'bordered' | 'decorative'

/**
 * Functions rather than fixed styles, because colours and spaces depend on the theme and brand at
 * render.
 */
const looks: Record<BoxVariant, (theme: Theme) => ViewStyle> = {
  default: (theme) => ({ padding: spaceOf(theme, 'sm') }),
  simple: (theme) => ({
    backgroundColor: theme.color.grey.lighter[theme.brand],
    padding: spaceOf(theme, 'sm'),
  }),
  bordered: (theme) => ({
    borderWidth: 1,
    borderColor: theme.color.grey.light[theme.brand],
    padding: spaceOf(theme, 'xs'),
  }),
  // Only the bottom edge has a width, so the border colour shows just there.
  decorative: (theme) => ({
    backgroundColor: theme.color.white,
    borderBottomWidth: 1,
    borderColor: theme.color.grey.light[theme.brand],
    paddingHorizontal: spaceOf(theme, 'xs'),
  }),
}
