/*
 * Shows entries as a scrolling list and narrows them by what is typed above it. The typed text is
 * the only state; withName works out the matching entries anew in each drawing, and the caller
 * decides through renderItem what a row looks like. With nothing to show, a message takes the
 * place of the list.
 */
import { useState, type ReactElement } from 'react'
import { TextInput, View, type TextStyle, type ViewStyle } from 'react-native'
import { brandFont, Text } from '../../brand_views'
import type { DirectoryEntry } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { LongList } from '../../design_kit'
import { withName } from './withName'

/** A list of names; a longer one can be searched. */
export function Directory({ entries, placeholder, renderItem }: DirectoryProps) {
  const [text, setText] = useState('')
  // Whether the search field shows depends on entries, not on this result; otherwise the field
  // would vanish while typing, as soon as five or fewer names matched.
  const shown = withName(entries, text)
  const { colors, font } = BrandManager
  return (
    <View style={{ flex: 1 }}>
      {entries.length > 5 && (
        <TextInput
          accessibilityLabel={placeholder}
          value={text}
          onChangeText={setText}
          placeholder={placeholder}
          placeholderTextColor={colors.darkGray}
          autoCorrect={false}
          style={[brandFont(), field, { fontSize: font.size.md, borderBottomColor: colors.darkGray }]}
        />
      )}
      {shown.length ? (
        <LongList
          data={shown}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => renderItem(item)}
          keyboardShouldPersistTaps="handled"
          ListFooterComponent={<View style={{ height: 50 }} />}
        />
      ) : (
        <View style={emptyBox}>
          <Text style={{ fontSize: font.size.md, color: colors.darkGray }}>nenhum resultado encontrado</Text>
        </View>
      )}
    </View>
  )
}
type DirectoryProps = {
  /**
   * Each id serves as the key of its row, so ids must differ.
   */
  entries: DirectoryEntry[]
  /**
   * Also read out by screen readers as the name of the field.
   */
  placeholder: string
  renderItem: (entry: DirectoryEntry) => ReactElement
}

const field: TextStyle = {
  height: 44,
  marginHorizontal: 12,
  marginBottom: 8,
  padding: 0,
  borderBottomWidth: 1,
}
const emptyBox: ViewStyle = { margin: 12, padding: 12, backgroundColor: '#f1f1f1' }
