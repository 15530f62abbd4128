/*
 * Draws a numeric field whose text belongs to the caller: typing and clearing both go through
 * `onChange`, and the new text shows once it comes back as `value`. The clear button is there only
 * while there is text. The limit of 9 characters fits a code with its dash, such as "01310-100".
 */
import { useRef } from 'react'
import { Image, TextInput, View, type TextStyle, type ViewStyle } from 'react-native'
import { brandFont } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Touchable } from '../../design_kit'

/** A white field for a postal code, with a button that empties it. */
export function CepField({ value, onChange, placeholder, placeholderColor, color }: CepFieldProps) {
  const field = useRef<TextInput>(null)
  function clear() {
    onChange('')
    // Puts the cursor back, so the customer can type another code without tapping the field.
    field.current?.focus()
  }
  return (
    <View style={box}>
      <TextInput
        accessibilityLabel="CEP"
        ref={field}
        value={value}
        onChangeText={onChange}
        placeholder={placeholder}
        placeholderTextColor={placeholderColor}
        keyboardType="numeric"
        maxLength={9}
        underlineColorAndroid="transparent"
        style={[input, brandFont(), { fontSize: BrandManager.font.size.lg, color }]}
      />
      {value !== '' && (
        <View style={cleaner}>
          <Touchable onPress={clear} accessibilityRole="button" accessibilityLabel="Limpar" style={area}>
            <Image source={assets.clear} style={{ width: 25, height: 25, tintColor: '#999' }} />
          </Touchable>
        </View>
      )}
    </View>
  )
}
type CepFieldProps = {
  value: string
  onChange: (text: string) => void
  placeholder?: string
  placeholderColor?: string
  color?: string
}

const box: ViewStyle = {
  width: '100%',
  height: 44,
  justifyContent: 'center',
  borderRadius: 4,
  borderWidth: 0.5,
  borderColor: '#ccc',
  backgroundColor: 'white',
}
/**
 * The right padding of 45 keeps the text from running under the clear button, which takes 10 + 30
 * = 40 from that edge.
 */
const input: TextStyle = { height: 44, paddingLeft: 10, paddingRight: 45, paddingVertical: 0 }
/**
 * Has no `top`, as the box's `justifyContent` centres it.
 */
const cleaner: ViewStyle = { position: 'absolute', right: 10 }
const area: ViewStyle = { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' }
