/*
 * Draws a grey row with a label and an arrow, both in the running brand's primary colour, and
 * makes the whole of it pressable. Colours and font size are read from BrandManager on each
 * render.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../core/brand'
import { Touchable } from '../design_kit'
import { Text } from './Text'

/** The row at the foot of a section's card that leads on. */
export function CardFooterAction({ title, onPress, ignoreStyle = false }: CardFooterActionProps) {
  const { primary } = BrandManager.colors
  const { size } = BrandManager.font
  // With ignoreStyle the arrow moves in by 12, the same amount as the side margin that
  // CardContainer's card then loses, so its distance from the outer edge stays 36.
  return (
    <Touchable onPress={onPress}>
      <View style={row}>
        <Text style={[label, { color: primary, fontSize: size.sm }]}>{title}</Text>
        <Image
          source={assets.arrowBold}
          resizeMode="contain"
          style={[arrow, { tintColor: primary, marginRight: ignoreStyle ? 36 : 24 }]}
        />
      </View>
    </Touchable>
  )
}
type CardFooterActionProps = { title?: string; onPress?: () => void; ignoreStyle?: boolean }

const row: ViewStyle = {
  height: 56,
  marginTop: 1,
  backgroundColor: '#f4f4f4',
  borderBottomLeftRadius: 4,
  borderBottomRightRadius: 4,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
}
/**
 * Shrinks so that a long title wraps before it pushes the arrow out.
 */
const label: TextStyle = { flexShrink: 1, fontWeight: 'bold', marginLeft: 24 }
const arrow: ImageStyle = { height: 20, width: 9 }
