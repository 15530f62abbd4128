import type { ReactNode } from 'react'
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native'
import type { DesignTheme } from '../theme/theme'

export type SelectProps = {
  /** "custom" and "image" open a list from a box with the choice, "menu" one from a fixed text; else a plain picker. */
  mode?: string
  /** The `Option`s to choose from. */
  children?: ReactNode
  /** The position is the one in the list as shown: during a search, among what was found. */
  onSelect?: (value: string | number, position: number, label?: string) => void
  placeholderText?: string
  /** What a menu's box always reads. */
  fixedPlaceholder?: string
  disabled?: boolean
  variant?: 'default' | 'error' | 'info'
  size?: string
  /** Null: no gap below. */
  spacing?: string | null
  /** Null: no line for it either. */
  hint?: string | null
  /** Offers a search above the list. */
  autocomplete?: boolean
  autoCompletePlaceholder?: string
  /** The position that a menu marks at first. */
  selectedIndex?: number
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps']
  style?: StyleProp<ViewStyle>
  theme?: DesignTheme
}
