/*
 * Shows the first departments of a published list as tiles and offers the whole list in a panel.
 * Pressing a tile reports the item at once; pressing one in the panel closes it first and reports
 * after a delay. Whether the panel is open is the only state kept here.
 */
import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { logAnalyticsStateEvent } from '../../../core/tracking'
import { color, Svg, Text, Title, Touchable } from '../../../design_kit'
import { DepartmentPanel } from './DepartmentPanel'
import { DepartmentTiles } from './DepartmentTiles'
import { inBrandCase } from './inBrandCase'

/** Departments as tiles; those that find no place here show in a panel with all of them. */
export function NavigationTabsList({
  children: list,
  type,
  onPress,
  department = '',
}: NavigationTabsListProps) {
  const [open, setOpen] = useState(false)
  const isFull = type === 'full'
  // A missing list counts as empty, and empty entries are dropped before anything is counted or
  // sliced.
  const items = (list.children ?? []).filter(Boolean)
  const { navigationTabsListTitle: title, navigationTabsListSeeMore: seeMore, imagesBorder } = textsOf(list)
  // Borders are the default: only the exact text "Não" removes them.
  const bordered = imagesBorder !== 'Não'
  const { brand } = BrandManager

  // Opening the panel is tracked under the department that the parent passed, which is empty by
  // default.
  function openPanel() {
    setOpen(true)
    logAnalyticsStateEvent(brand, department, 'escolha_seus_produtos', 'Departamento')
  }
  function pressInPanel(item: PublishedItem) {
    setOpen(false)
    // The panel is gone before the department's page covers this one.
    setTimeout(() => onPress?.(item), 200)
  }
  // In the plain form, seven departments give six tiles and the row that opens the panel with all
  // seven. A priorityNumber that is missing or not a number becomes 0, which gives the panel a
  // single list.
  return (
    <View style={isFull && { paddingTop: 15 }}>
      {!isFull && title && <Title style={{ paddingHorizontal: 15 }}>{title}</Title>}
      <DepartmentTiles items={items.slice(0, isFull ? 18 : 6)} bordered={bordered} onPress={onPress} />
      {items.length > 6 && (
        <Touchable onPress={openPanel} style={[row, { backgroundColor: color.grey.lighter[brand] }]}>
          <Text color="primary" size="xs" strong>
            {inBrandCase(seeMore)}
          </Text>
          <Svg image="icon-right-arrow" width={15} height={15} fill="primary" />
        </Touchable>
      )}
      <DepartmentPanel
        items={items}
        title={title}
        first={Number(list.priorityNumber) || 0}
        bordered={bordered}
        visible={open}
        onHide={() => setOpen(false)}
        onPress={pressInPanel}
      />
    </View>
  )
}
type NavigationTabsListProps = {
  /** The published list. */
  children: PublishedItem
  /** "full" shows more tiles, without the title. */
  type?: 'full'
  /**
   * Receives the published item, directly from a tile or 200 milliseconds after a press in the
   * panel.
   */
  onPress?: (item: PublishedItem) => void
  department?: string
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingVertical: 20,
  paddingHorizontal: 15,
}
