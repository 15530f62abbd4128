/*
 * Sets "xs" text in a box whose bottom margin is the brand's "sm" spacing. Props that aren't
 * picked out go to the box, not the text, and the caller's style comes last, so it can replace the
 * gap.
 */
import type { ReactNode } from 'react'
import { Text, type TextProps } from '../primitives/Text'
import { View, type ViewProps } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'

/** Body text with a gap below it. */
export function Paragraph({ textAlign, theme: given, style, children, ...box }: ParagraphProps) {
  const theme = useTheme(given)
  return (
    <View {...box} style={[{ marginBottom: spaceOf(theme, 'sm') }, style]}>
      <Text theme={theme} textAlign={textAlign} size="xs">
        {children}
      </Text>
    </View>
  )
}
type ParagraphProps = ViewProps & {
  textAlign?: TextProps['textAlign']
  theme?: DesignTheme
  children?: ReactNode
}
