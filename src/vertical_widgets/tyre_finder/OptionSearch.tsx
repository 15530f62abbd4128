import { useState } from 'react'
import { FlatList, TextInput, type TextStyle, type ViewStyle } from 'react-native'
import { SafeAreaView, SlidingLayer, Svg, Text, Touchable, View } from '../../design_kit'

/** The page on which the finder's fields offer their options, below a search for them. */
export function OptionSearch({ name, visible, options, onHide, onChoose }: OptionSearchProps) {
  const [typed, setTyped] = useState('')
  // Each opening starts with the whole list.
  if (!visible && typed) setTyped('')
  const found = options.filter((option) => option.toLowerCase().includes(typed.toLowerCase()))
  return (
    <SlidingLayer aria-label={name} whole visible={visible} onBack={onHide}>
      <SafeAreaView style={page}>
        <View style={header}>
          <View inline style={{ alignItems: 'center' }}>
            <Touchable onPress={onHide}>
              <View inline style={back}>
                <Svg image="icon-arrow" rotate={90} width={14} height={14} fill="white" />
                <Text style={{ color: 'white', fontSize: 15 }}>Voltar</Text>
              </View>
            </Touchable>
            <Text accessibilityRole="header" strong textAlign="center" style={title}>
              {name}
            </Text>
          </View>
          <TextInput
            accessibilityLabel={`pesquise por ${name.toLowerCase()}`}
            allowFontScaling={false}
            autoCorrect={false}
            placeholder={`pesquise por ${name.toLowerCase()}`}
            placeholderTextColor="white"
            value={typed}
            onChangeText={setTyped}
            style={search}
          />
        </View>
        <FlatList
          keyboardShouldPersistTaps="handled"
          data={found}
          keyExtractor={(option) => option}
          renderItem={({ item }) => (
            <Touchable onPress={() => onChoose(item)}>
              <View style={row}>
                <Text size="sm">{item || name}</Text>
              </View>
            </Touchable>
          )}
          contentContainerStyle={{ paddingBottom: 100 }}
        />
      </SafeAreaView>
    </SlidingLayer>
  )
}
type OptionSearchProps = {
  name: string
  visible: boolean
  options: string[]
  onHide: () => void
  onChoose: (option: string) => void
}

const page: ViewStyle = { flex: 1, backgroundColor: 'white' }
const header: ViewStyle = { padding: 10, backgroundColor: '#e60014' }
const back: ViewStyle = { alignItems: 'center', columnGap: 4, width: 76, minHeight: 44 }
const title: TextStyle = { flex: 1, marginRight: 76, color: 'white', fontSize: 17 }
const search: TextStyle = {
  height: 40,
  paddingHorizontal: 10,
  color: 'white',
  backgroundColor: '#ce0111',
  borderRadius: 5,
}
const row: ViewStyle = { padding: 15, borderBottomWidth: 1, borderBottomColor: '#e8e5e5' }
