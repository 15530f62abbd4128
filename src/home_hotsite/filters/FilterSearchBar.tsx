import { useState } from 'react'
import {
  Image,
  Pressable,
  TextInput,
  View,
  type ImageStyle,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { brandFont } from '../../brand_views'

/** Narrows the options while the customer types. */
export function FilterSearchBar({ placeholder, backgroundColor, onChange }: FilterSearchBarProps) {
  const [text, setText] = useState('')
  function change(text: string) {
    setText(text)
    onChange(text)
  }
  return (
    <View style={[ground, { backgroundColor }]}>
      <View style={field}>
        <Image source={globalThis.assets.search} style={icon} />
        <TextInput
          value={text}
          onChangeText={change}
          placeholder={placeholder}
          placeholderTextColor="#767676"
          autoCorrect={false}
          allowFontScaling={false}
          style={[brandFont(), input]}
        />
        {text !== '' && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Limpar busca"
            hitSlop={12}
            onPress={() => change('')}
          >
            <Image source={globalThis.assets.clear} style={icon} />
          </Pressable>
        )}
      </View>
    </View>
  )
}
type FilterSearchBarProps = {
  placeholder: string
  backgroundColor: string
  onChange: (text: string) => void
}

const ground: ViewStyle = { paddingHorizontal: 12, paddingBottom: 12 }
const field: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 40,
  gap: 8,
  paddingHorizontal: 12,
  backgroundColor: 'white',
  borderRadius: 4,
}
const icon: ImageStyle = { width: 18, height: 18, tintColor: '#767676' }
const input: TextStyle = { flex: 1, height: 40, padding: 0, fontSize: 15, color: '#333' }
