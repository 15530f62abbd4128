import type { ViewStyle } from 'react-native'
import { atLevel, px, type Level } from '../tokens/sizes'
import { onPhone, type Responsive } from './responsive'
import type { Theme } from './theme'

export type Space = Responsive<Level | 'none'>
type Side = '' | 'Top' | 'Bottom' | 'Left' | 'Right'
/** The props that give a component its inner spacing. */
export type SpacingProps = Partial<Record<`spacing${Side}`, Space | null>>

/** A level of the brand's spacing scale as a length; a level outside the scale counts as "sm". */
export function spaceOf({ brand, spacing }: Theme, level: Level | 'none') {
  return level === 'none' ? 0 : px(atLevel(spacing, level)[brand])
}

const sides = ['', 'Top', 'Bottom', 'Left', 'Right'] as const

/** The spacing props as padding, or those of another name as the property that they name. */
export function spacingStyle(
  theme: Theme,
  props: Record<string, unknown>,
  name: 'spacing' | 'padding' | 'margin' = 'spacing',
): ViewStyle {
  const property = name === 'margin' ? 'margin' : 'padding'
  const style: Record<string, number> = {}
  for (const side of sides) {
    const level = onPhone(props[name + side] as Space | undefined)
    if (level) style[property + side] = spaceOf(theme, level)
  }
  return style
}
