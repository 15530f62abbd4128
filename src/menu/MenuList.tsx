import { View, type TextStyle, type ViewStyle } from 'react-native'
import { MenuItem, Text } from '../brand_views'
import { BrandManager, type BrandKey } from '../core/brand'
import { LongList } from '../design_kit'
import type { EntryLook, MenuEntry, MenuRow, RowShape } from './menuRows'

/** The rows of a menu as cards on a grey ground. */
export function MenuList({ rows, onPress }: { rows: MenuRow[]; onPress: (entry: MenuEntry) => void }) {
  return (
    <LongList
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ kind }) => kind}
      renderItem={({ item }) => <Row row={item} onPress={onPress} />}
      ListHeaderComponent={<View style={{ height: 12 }} />}
    />
  )
}

function Row({ row, onPress }: { row: MenuRow; onPress: (entry: MenuEntry) => void }) {
  if (row.kind === 'heading') {
    const fontSize = headingSizes[BrandManager.brand]
    return (
      <Text accessibilityRole="header" style={[heading, { fontSize, marginTop: row.gap }]}>
        {row.text}
      </Text>
    )
  }
  const { entry, shape, look } = row
  return (
    <MenuItem
      item={entry}
      onPress={look.opens ? () => onPress(entry) : undefined}
      highlightColor={barColour(look)}
      textColor={BrandManager.colors.primary}
      showSectionHeader={look.stepsIn}
      style={cardPiece(shape)}
    />
  )
}

const barColour = ({ bar }: EntryLook) =>
  bar && { primary: BrandManager.colors.primary, grey: BrandManager.colors.gray }[bar]

function cardPiece({ top, bottom }: RowShape): ViewStyle {
  const radius = radii[BrandManager.brand]
  const upper = top ? radius : 0
  const lower = bottom ? radius : 0
  return {
    marginHorizontal: 12,
    marginBottom: bottom ? 12 : 0,
    borderTopLeftRadius: upper,
    borderTopRightRadius: upper,
    borderBottomLeftRadius: lower,
    borderBottomRightRadius: lower,
    borderBottomWidth: bottom ? 0 : 1,
    borderBottomColor: '#eee',
    overflow: 'hidden',
  }
}

const heading: TextStyle = { marginHorizontal: 12, marginBottom: 12, fontWeight: 'bold', color: '#333' }
const radii: Record<BrandKey, number> = { ovra: 4, teka: 8, pilo: 8, vrun: 8 }
const headingSizes: Record<BrandKey, number> = { ovra: 18, teka: 20, pilo: 20, vrun: 20 }
