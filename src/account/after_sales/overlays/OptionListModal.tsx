/*
 * Shows options in a covering card, with an optional search box that narrows them as the customer
 * types. A tap passes the option to `onPress`, and going back calls the same `onPress` with
 * nothing, so the owner tells a choice from a dismissal by the argument. In both cases the owner
 * has to hide the card, because `visible` belongs to it.
 */
import { useState } from 'react'
import { TextInput, View, type TextStyle, type ViewStyle } from 'react-native'
import { brandFont } from '../../../brand_views'
import { LongList, Svg, Touchable } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import type { Option } from '../AfterSalesRecord'
import { CoveringCard } from './CoveringCard'

/** A list to pick one option from. Closing it picks nothing. */
export const OptionListModal = <Item extends Option>({
  name,
  visible,
  ...list
}: OptionListModalProps<Item>) => (
  <CoveringCard name={name} visible={visible} onBack={() => list.onPress()}>
    <OptionList {...list} />
  </CoveringCard>
)

/**
 * Holds the search text, which lasts as long as this component stays mounted. Row keys join the id
 * and the index, so options that share an id or have none still get different keys.
 */
function OptionList<Item extends Option>(props: Omit<OptionListModalProps<Item>, 'name' | 'visible'>) {
  const { data, searchable, placeholderSearch, onPress } = props
  const [search, setSearch] = useState('')
  // Both sides are put in upper case, so "con" finds "Conta", but accents still count: "cartao"
  // does not find "Cartão". An option without a label drops out as soon as something is typed.
  // Without `data` the result is undefined, not an empty list.
  const found = data?.filter(({ label = '' }) => label.toUpperCase().includes(search.toUpperCase()))
  return (
    <>
      {searchable && (
        <View style={searchRow}>
          <Svg image="icon-search" width={18} height={18} fill="#666" />
          <TextInput
            accessibilityLabel={placeholderSearch}
            value={search}
            onChangeText={setSearch}
            placeholder={placeholderSearch}
            placeholderTextColor="#666"
            allowFontScaling={false}
            style={[field, brandFont()]}
          />
        </View>
      )}
      {!!search && <BrandText content="resultados" style={heading} />}
      <View style={fill}>
        <LongList
          data={found}
          keyExtractor={({ id }, index) => `${id}-${index}`}
          renderItem={({ item }) => (
            <Touchable onPress={() => onPress(item)} style={row}>
              <BrandText content={item.label} style={text} />
            </Touchable>
          )}
          keyboardShouldPersistTaps="handled"
        />
      </View>
    </>
  )
}
type OptionListModalProps<Item> = {
  name?: string
  visible: boolean
  data?: Item[]
  searchable?: boolean
  placeholderSearch?: string
  onPress: (item?: Item) => void
}

const searchRow: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: 12,
  borderRadius: 4,
  backgroundColor: '#f4f4f4',
}
/**
 * `minWidth: 0` lets the input shrink to the room that the icon leaves in the row.
 */
const field: TextStyle = { flex: 1, minWidth: 0, height: 44, paddingLeft: 12, fontSize: 14, color: '#333' }
const heading: TextStyle = { fontSize: 13, color: '#666' }
const fill: ViewStyle = { flex: 1 }
const row: ViewStyle = {
  minHeight: 48,
  paddingVertical: 12,
  justifyContent: 'center',
  borderBottomWidth: 1,
  borderColor: '#e5e5e5',
}
const text: TextStyle = { fontSize: 14, lineHeight: 19, color: '#333' }
