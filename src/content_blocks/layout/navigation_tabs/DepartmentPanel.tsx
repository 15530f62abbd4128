/*
 * Shows a list of departments in a panel that its parent opens and closes through visible and
 * onHide. Every tile reports to the same onPress, whichever of the two groups it stands in.
 */
import { View } from 'react-native'
import type { PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { getTextTransform, Navigation, Title } from '../../../design_kit'
import { DepartmentTiles } from './DepartmentTiles'

/** All departments of a list; the most wanted ones may stand first. */
export function DepartmentPanel(props: DepartmentPanelProps) {
  const { items, title = '', first, bordered, visible, onHide, onPress } = props
  const tiles = { bordered, onPress }
  // The list is split by position, not by any mark on the items: with first at 2 and seven items,
  // two stand above the heading and five below. At 0 there is no heading.
  return (
    <Navigation title={getTextTransform(BrandManager.brand, title)} visible={visible} onHide={onHide}>
      <View style={{ marginVertical: 12 }}>
        {first > 0 ? (
          <>
            <DepartmentTiles items={items.slice(0, first)} {...tiles} />
            <Title style={{ marginTop: 14 }}>veja também:</Title>
            <DepartmentTiles items={items.slice(first)} {...tiles} />
          </>
        ) : (
          <DepartmentTiles items={items} {...tiles} />
        )}
      </View>
    </Navigation>
  )
}
type DepartmentPanelProps = {
  items: PublishedItem[]
  title?: string
  /** How many stand above the others; none for a single list. */
  first: number
  bordered: boolean
  visible: boolean
  onHide: () => void
  onPress: (item: PublishedItem) => void
}
