import { Keyboard, View } from 'react-native'
import { ElevatedCard } from '../../../content_blocks'
import { TextField } from '../../../design_kit'
import { margin } from '../parts/looks'
import { SectionHeader } from '../parts/SectionHeader'

/** The head of a list of products, with the search in it. A long list forgets its rows: the text is its owner's. */
export const SearchBox = ({ title, text, onChangeText, onSearch }: SearchBoxProps) => (
  <View style={{ marginBottom: margin }}>
    <SectionHeader title={title} />
    <ElevatedCard style={{ marginHorizontal: margin, padding: 8 }}>
      <TextField
        value={text}
        placeholder="busque aqui o produto desejado"
        maxLength={50}
        autoCorrect
        returnKeyType="search"
        hint={null}
        onChangeText={onChangeText}
        onSubmitEditing={() => {
          Keyboard.dismiss()
          onSearch(text)
        }}
        cleanButtonPress={() => onSearch('')}
      />
    </ElevatedCard>
  </View>
)
type SearchBoxProps = {
  title: string
  text: string
  onChangeText: (text: string) => void
  onSearch: (text: string) => void
}
