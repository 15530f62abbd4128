import { useState } from 'react'
import { Keyboard, View } from 'react-native'
import { ElevatedCard } from '../../../content_blocks'
import { TextField } from '../../../design_kit'
import { margin } from '../parts/looks'
import { SectionHeader } from '../parts/SectionHeader'

/** The head of a list of products, with the search in it. */
export function SearchBox({ title, term, onSearch }: SearchBoxProps) {
  const [text, setText] = useState(term)
  return (
    <View style={{ marginBottom: margin }}>
      <SectionHeader title={title} />
      <ElevatedCard style={{ marginHorizontal: margin, padding: 8 }}>
        <TextField
          value={term}
          placeholder="busque aqui o produto desejado"
          maxLength={50}
          autoCorrect
          returnKeyType="search"
          hint={null}
          onChangeText={setText}
          onSubmitEditing={() => {
            Keyboard.dismiss()
            onSearch(text)
          }}
          cleanButtonPress={() => onSearch('')}
        />
      </ElevatedCard>
    </View>
  )
}
type SearchBoxProps = {
  title: string
  /** The current search. The list may unmount this row, and only a submitted text survives that. */
  term: string
  onSearch: (text: string) => void
}
