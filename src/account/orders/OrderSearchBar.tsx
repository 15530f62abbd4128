import { useState } from 'react'
import { TextInput, View, type TextStyle, type ViewStyle } from 'react-native'
import { brandFont } from '../../brand_views'
import { Svg, Touchable } from '../../design_kit'
import { osName } from '../../platform/os'

/** Searches for orders by number or product. */
export function OrderSearchBar({ placeholder, loadFilter }: OrderSearchBarProps) {
  const [text, setText] = useState('')
  return (
    <View style={bar}>
      <TextInput
        accessibilityLabel={placeholder}
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => loadFilter(text)}
        placeholder={placeholder}
        placeholderTextColor="#666"
        returnKeyType={osName === 'ios' ? 'done' : 'send'}
        style={[field, brandFont()]}
      />
      <Touchable
        aria-label={text ? 'limpar busca' : 'buscar'}
        aria-disabled={!text}
        onPress={() => setText('')}
        style={icon}
      >
        <Svg
          image={text ? 'icon-close' : 'icon-search'}
          width={16}
          height={16}
          fill={text ? '#666' : '#ccc'}
        />
      </Touchable>
    </View>
  )
}
type OrderSearchBarProps = { placeholder?: string; loadFilter: (text: string) => void }

const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  margin: 8,
  marginBottom: 0,
  borderRadius: 22,
  backgroundColor: '#fff',
}
const field: TextStyle = { flex: 1, minWidth: 0, height: 44, paddingLeft: 16, fontSize: 14, color: '#333' }
const icon: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
