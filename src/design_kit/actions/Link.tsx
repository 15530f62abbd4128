import { Children } from 'react'
import { useOpener } from '../../core/links'
import { Text, type TextProps } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { useTheme } from '../theme/theme'

/** A link: underlined where it holds text alone, else a pressable box around its content. */
export function Link({ href, onPress, underline = true, ...props }: LinkProps) {
  const theme = useTheme(props.theme)
  const open = useOpener()
  const content = Children.toArray(props.children)
  const isText = content.every((part) => typeof part === 'string' || typeof part === 'number')
  if (!isText) return <Touchable {...props} href={href} onPress={onPress} />
  const { color, brand, looks } = theme
  function press() {
    if (onPress) onPress()
    else if (href) open({ deeplink: href })
  }
  return (
    <Text
      accessibilityRole="link"
      {...props}
      theme={theme}
      onPress={press}
      style={[
        {
          color: color.grey[looks.linkGrey[brand]][brand],
          textDecorationLine: underline ? 'underline' : 'none',
        },
        props.style,
      ]}
    >
      {content.join('')}
    </Text>
  )
}
type LinkProps = Omit<TextProps, 'onPress'> & {
  /** A web address or deep link. A text opens it only when there is no `onPress`; a box does both. */
  href?: string
  onPress?: () => void
  underline?: boolean
}
