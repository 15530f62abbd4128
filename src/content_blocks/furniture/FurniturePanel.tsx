/*
 * Shows one filter's options as a searchable list, with the chosen ones repeated as removable
 * chips above it. The panel keeps no state: typing, presses and closing go to the host, and the
 * screen changes only when new props arrive. Chips and rows both report the option itself through
 * the same callback.
 */
import { FlatList, View, type ViewStyle } from 'react-native'
import { formatPriceRangeFilter, isPrice } from '../../core/listing_rules'
import { Collection, FullDialog, Navigation, Svg, Text, TextField, Touchable } from '../../design_kit'
import type { AggregationOption, SearchAggregation } from '../../listing'
import { FilterLoadingOverlay } from './FilterLoadingOverlay'
import { OptionChip } from './OptionChip'

/** The options of a filter: searched by their titles, the chosen ones also as chips on top. */
export function FurniturePanel(props: FurniturePanelProps) {
  const { group, visible, searchText, onSearch, loading = false, onChange, onHide } = props
  // Chips and rows share this list, so a search also hides the chips of chosen options that don't
  // match it.
  const shown = findOptions(group, searchText)
  return (
    <Navigation
      visible={visible}
      title={group.filtered ? 'selecionar' : 'voltar'}
      scroll={false}
      spacing={null}
      swipeDirection={null}
      onSwipe={null}
      onHide={onHide}
    >
      <View style={header}>
        <View style={search}>
          <TextField
            value={searchText}
            placeholder="busque aqui :)"
            cleanButton={false}
            hint={null}
            onChange={onSearch}
          />
        </View>
        <FlatList
          horizontal
          data={shown.filter(({ filtered }) => filtered)}
          keyExtractor={({ value }, index) => `${value}-${index}`}
          renderItem={({ item }) => (
            <OptionChip title={textOf(group, item)} onRemove={() => onChange(item)} />
          )}
          showsHorizontalScrollIndicator={false}
          style={{ flexGrow: 0 }}
        />
      </View>
      <Collection spacing={null} style={list}>
        {shown.map((option, index) => (
          <Touchable key={index} feedback={false} onPress={() => onChange(option)} style={row}>
            <Text size="md" color="darker">
              {textOf(group, option)}
            </Text>
            {option.filtered && <Svg image="icon-check" width={20} height={20} fill="#2ED607" />}
          </Touchable>
        ))}
      </Collection>
      <FullDialog aria-label="carregando" transparent visible={loading} onClose={() => undefined}>
        <FilterLoadingOverlay loading />
      </FullDialog>
    </Navigation>
  )
}
type FurniturePanelProps = {
  group: SearchAggregation
  visible: boolean
  /**
   * The host must feed back what onSearch reports, since the field and the list both follow this
   * value.
   */
  searchText: string
  onSearch: (text: string) => void
  /**
   * While true, a dialog with the overlay covers the panel. Its close handler does nothing, so it
   * stays until the host clears this.
   */
  loading?: boolean
  /**
   * Called for chosen and unchosen options alike. The host decides what the press means, and the
   * check mark follows the option's filtered flag.
   */
  onChange: (option: AggregationOption) => void
  onHide: () => void
}

/** What an option reads: a price range has no words of its own. */
const textOf = (group: SearchAggregation, { title = '' }: AggregationOption) =>
  (isPrice(group) && formatPriceRangeFilter(title, true)) || title

/**
 * Searches the text as displayed, so a price range is found by its formatted words, but sorts by
 * the raw title. Numeric order puts "2 portas" before "10 portas". An empty search matches
 * everything, and a group without options gives an empty list. Filtering comes first and makes a
 * new array, so the sort, which works in place, leaves the host's options in their order.
 */
const findOptions = (group: SearchAggregation, text: string) =>
  (group.options ?? [])
    .filter((option) => textOf(group, option).toLowerCase().includes(text.toLowerCase()))
    .sort((one, other) => (one.title ?? '').localeCompare(other.title ?? '', undefined, { numeric: true }))

const header: ViewStyle = {
  marginHorizontal: 10,
  marginBottom: 12,
  borderBottomWidth: 1,
  borderBottomColor: '#ddd',
}
const search: ViewStyle = { width: '90%', marginTop: 10, marginBottom: 10, alignSelf: 'center' }
const list: ViewStyle = { margin: 10, marginBottom: 40 }
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 60,
  borderBottomWidth: 1,
  borderBottomColor: '#ddd',
  backgroundColor: 'white',
}
