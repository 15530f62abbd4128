import { View } from 'react-native'
import { Touchable, type TouchableProps } from '../../design_kit'

/** An area that leads somewhere when it is pressed; one that leads nowhere is no button. */
export function LinkArea({ onPress, children, style, accessibilityLabel: label }: LinkAreaProps) {
  if (onPress)
    return (
      <Touchable accessibilityLabel={label} onPress={onPress} style={style}>
        {children}
      </Touchable>
    )
  const picture = label ? ({ accessible: true, accessibilityRole: 'image' } as const) : {}
  return (
    <View accessibilityLabel={label} {...picture} style={style}>
      {children}
    </View>
  )
}
type LinkAreaProps = Pick<TouchableProps, 'onPress' | 'children' | 'style' | 'accessibilityLabel'>
