import { Animated, Text as PlatformText, type TextProps } from 'react-native'
import { BrandManager } from '../core/brand'

/** Text in the brand's font. The system's font-size setting doesn't reach it: the screens are laid out for one size. */
export function Text({ style, ...props }: TextProps) {
  return <PlatformText allowFontScaling={false} {...props} style={[brandFont(), style]} />
}

/** `Text` whose style can be animated. */
export function AnimatedText({ style, ...props }: Animated.AnimatedProps<TextProps>) {
  return <Animated.Text allowFontScaling={false} {...props} style={[brandFont(), style]} />
}

export const brandFont = () => ({ fontFamily: BrandManager.font.family })
