/*
 * Lays departments out three to a row, each an icon above a name, all in the two colours passed
 * in. The list is first filled up with holes, which become empty cells of the same size; without
 * them the departments of a short last row would stretch. Seven departments, for example, make
 * nine cells.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { textsOf } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { Rows } from '../../layout/Rows'
import { wholeWordSize } from '../../parts/wholeWordSize'
import type { DepartmentsProps } from './Department'
import { filledRows } from './filledRows'

/** Three departments in a row, as icons in one colour. */
export const DepartmentGrid = ({ departments, backgroundColor, textColor, onPress }: DepartmentsProps) => (
  <Rows columns={3}>
    {filledRows(departments, 3).map((department, index) => {
      // A hole keeps the background, so the grid ends in a full rectangle, but it cannot be
      // pressed.
      if (!department) return <View key={index} style={[cell, { backgroundColor }]} />
      const { name, image } = textsOf(department)
      return (
        <Touchable key={index} onPress={() => onPress(department)} style={[cell, { backgroundColor }]}>
          <Image source={{ uri: image }} resizeMode="contain" style={[icon, { tintColor: textColor }]} />
          <Text numberOfLines={2} style={[label, { color: textColor, fontSize: sizeOf(name) }]}>
            {name}
          </Text>
        </Touchable>
      )
    })}
  </Rows>
)

/**
 * The width left for a name: on a screen 360 wide, (360 - 24) / 3 - 12 = 100. The 12 equals the
 * margins at both sides, 5 of the label and 1 of the cell. The screen is measured at each call,
 * not once at loading.
 */
const sizeOf = (name?: string) =>
  wholeWordSize(name, (screenWidth() - 24) / 3 - 12, BrandManager.font.size.sm)

/**
 * Equal flex gives the three cells the same width, and the margins of neighbours add up to a seam
 * of 2.
 */
const cell: ViewStyle = { flex: 1, height: 140, margin: 1, alignItems: 'center', justifyContent: 'center' }
const icon: ImageStyle = { width: 60, height: 60 }
const label: TextStyle = { marginTop: 15, marginHorizontal: 5, textAlign: 'center' }
