/*
 * Draws options as a radio group of tiles, in a wrapping grid or a single-column list. It keeps no
 * selection: the parent passes `selectedIndex` and gets the tapped option with its index through
 * `onPress`. Icons come from the caller too, so any item with a label fits.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { Svg, Touchable } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import type { Option } from '../AfterSalesRecord'

/** A few options with icons, side by side, or one below the other with `isList`. */
export function OptionTiles<Item extends Pick<Option, 'label'>>(props: OptionTilesProps<Item>) {
  const { options = [], selectedIndex, iconsOf, isList = false, onPress } = props
  const { primary } = BrandManager.colors
  // One to three options share a single row, four make two rows of two, and five or more wrap
  // after three. Four options thus give cells of 100 / 2 = 50% width.
  const columns = isList ? 1 : columnsOf(options.length)
  return (
    <View accessibilityRole="radiogroup" style={row}>
      {options.map((option, index) => {
        // Selection goes by position, so an undefined `selectedIndex` leaves all tiles unchosen.
        const isChosen = index === selectedIndex
        return (
          <View key={index} style={[cell, { width: `${100 / columns}%` }]}>
            <Touchable
              role="radio"
              aria-checked={isChosen}
              onPress={() => onPress(option, index)}
              style={[tile, isList && line, isChosen && { borderBottomWidth: 4, borderBottomColor: primary }]}
            >
              <View style={icons}>
                {iconsOf(option).map((icon, place) => (
                  <Svg
                    key={place}
                    image={icon}
                    width={26}
                    height={26}
                    fill={isChosen ? primary : '#505050'}
                  />
                ))}
              </View>
              <BrandText
                content={option.label}
                fontType={isChosen ? 'bold' : undefined}
                style={[label, isList && { textAlign: 'left' }]}
              />
            </Touchable>
          </View>
        )
      })}
    </View>
  )
}
type OptionTilesProps<Item> = {
  options?: Item[]
  selectedIndex?: number
  /**
   * Returns a list because one option can carry several icons, or none.
   */
  iconsOf: (option: Item) => string[]
  isList?: boolean
  onPress: (option: Item, index: number) => void
}

/** As many columns as leave the labels legible on a narrow phone. */
const columnsOf = (count: number) => (count === 4 ? 2 : Math.min(count, 3))

/**
 * The negative margin cancels the outer padding of the cells, so tiles align with the title and
 * stand 4 + 4 = 8 apart. A `gap` here would add to the percentage widths and make full rows wrap
 * early.
 */
const row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', margin: -4 }
const cell: ViewStyle = { padding: 4 }
const tile: ViewStyle = {
  flex: 1,
  minHeight: 84,
  padding: 8,
  gap: 6,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: '#dedede',
  borderBottomWidth: 1,
  borderRadius: 4,
  backgroundColor: '#fff',
}
/**
 * Applied after `tile`, so its direction, height and gap win in list mode.
 */
const line: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'flex-start',
  minHeight: 52,
  paddingHorizontal: 12,
  gap: 12,
}
const icons: ViewStyle = { flexDirection: 'row', gap: 6 }
const label: TextStyle = { flexShrink: 1, fontSize: 13, lineHeight: 17, color: '#333', textAlign: 'center' }
