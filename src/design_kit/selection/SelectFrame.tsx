/*
 * Gives a select its outer frame: the touchable box around `children`, then the panel, then the
 * hint. The caller owns `open` and `closed`; a closed select is dimmed and gets no press handler.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Hint } from '../forms/Hint'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import type { Theme } from '../theme/theme'
import type { SelectProps } from './SelectProps'

/** The pressable box of a select, with its hint below and the panel that it opens. */
export function SelectFrame({ theme, select, label, open, closed, ...rest }: SelectFrameProps) {
  // Only a null hint is left out; an undefined one still renders `Hint`.
  const { spacing, hint, variant } = select
  const { onPress, panel, style, children } = rest
  return (
    <View style={[frameStyle(closed, spacing), style]}>
      <Touchable
        theme={theme}
        accessibilityRole="combobox"
        aria-label={label}
        aria-expanded={open}
        aria-disabled={closed}
        feedback={!closed}
        onPress={closed ? undefined : onPress}
      >
        {children}
      </Touchable>
      {panel}
      {hint !== null && (
        <Hint theme={theme} variant={variant === 'error' ? 'error' : 'default'}>
          {hint}
        </Hint>
      )}
    </View>
  )
}
type SelectFrameProps = {
  theme: Theme
  select: SelectProps
  label?: string
  open: boolean
  closed: boolean
  onPress: () => void
  /**
   * Rendered beside the touchable, not in it, so a press in the panel isn't one on the box.
   */
  panel: ReactNode
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * Undefined takes the default "sm" and gives a margin of 5; null isn't replaced by the default and
 * gives 0.
 */
export const frameStyle = (closed: boolean, spacing: string | null = 'sm'): ViewStyle => ({
  flexGrow: 1,
  marginBottom: spacing ? 5 : 0,
  opacity: closed ? 0.6 : 1,
})
