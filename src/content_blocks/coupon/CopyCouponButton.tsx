/*
 * Draws a button whose label, colours and checkmark all follow from the activated prop. It keeps
 * no state and touches no clipboard: the parent copies the code in onPress, then passes activated
 * as true.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { PushButton } from '../../design_kit'

/** Copies a coupon's code, and says so once it did. */
export function CopyCouponButton(props: CopyCouponButtonProps) {
  // onPress stays in place once activated, so the code can be copied again. The defaults replace
  // undefined alone; a padding of 0 is kept.
  const { onPress, activated, paddingTop = 15, paddingBottom = 15 } = props
  const { color = '#DE0012', selectedColor = '#B0B0B0' } = props
  const { textColor = 'white', selectedTextColor = '#E6E6E6' } = props
  return (
    <View style={{ flex: 1, paddingTop, paddingBottom, paddingRight: 10 }}>
      <PushButton
        look={{ Text, box, text: [words, { color: activated ? selectedTextColor : textColor }] }}
        label={activated ? 'copiado' : 'copiar código'}
        before={activated && <Image source={assets.checkmark} style={mark} />}
        onPress={onPress}
        style={{ backgroundColor: activated ? selectedColor : color }}
      />
    </View>
  )
}
type CopyCouponButtonProps = {
  onPress: () => void
  activated: boolean
  color?: string
  selectedColor?: string
  textColor?: string
  selectedTextColor?: string
  paddingTop?: number
  paddingBottom?: number
}

const box: ViewStyle = { flex: 1, flexDirection: 'row', borderRadius: 5, overflow: 'hidden' }
/**
 * The tint is fixed here and equals the default selectedTextColor; passing another text colour
 * doesn't change it.
 */
const mark: ImageStyle = { width: 20, height: 20, margin: 10, tintColor: '#E6E6E6' }
const words: TextStyle = { fontSize: 16, fontWeight: 'bold', textAlign: 'center' }
