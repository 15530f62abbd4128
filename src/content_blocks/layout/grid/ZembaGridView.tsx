import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { screenWidth, type BlockProps } from '../../../content_engine'
import { Rows } from '../Rows'
import { GridCell } from './GridCell'
import { gridCellStyle } from './gridCellStyle'
import { openGridItem } from './openGridItem'
import type { GridModel } from './toZembaGridModel'

/** Draws a grid that has been prepared. */
export function ZembaGridView({ data: model, onPress, ...shared }: ZembaGridViewProps) {
  const [opener] = useState({})
  const { content, isZembaNavigation } = model ?? {}
  const columns = Number(content?.numberOfColumns)
  if (!model || !content?.children?.length || !columns) return null

  const { configs } = shared
  const spacing = Number(configs?.zemba_grid_spacing) || 12
  const side = content.outerHorizMargin ? spacing : 0
  const total = content.width ?? screenWidth()
  // Borders of neighbours lie on one another.
  const base = isZembaNavigation
    ? { marginLeft: -1, marginTop: -1 }
    : {
        marginLeft: content.innerHorizMargin && columns > 1 ? spacing : 0,
        marginTop: content.innerVertMargin ? spacing : 0,
      }
  const columnWidth = (total - 2 * side + (isZembaNavigation ? 6 : 0)) / columns
  const page = {
    ...shared,
    model,
    columnWidth,
    base,
    spacing,
    press: onPress ?? ((item) => openGridItem(item, opener, configs)),
  }
  return (
    <View
      style={[
        {
          marginHorizontal: side,
          marginVertical: content.outerVertMargin || isZembaNavigation ? spacing : 0,
        },
        content.gridBorderRadius && rounded,
      ]}
    >
      <Rows columns={columns} style={isZembaNavigation && wider}>
        {content.children.map((item, index) => (
          <GridCell
            key={`${item?._id}${index}`}
            item={item}
            style={gridCellStyle(columnWidth, columns, base, index)}
            page={page}
          />
        ))}
      </Rows>
    </View>
  )
}
type ZembaGridViewProps = Pick<BlockProps, 'configs' | 'theme' | 'onPress' | 'preferredPaymentOption'> & {
  data?: GridModel | null
}

const rounded: ViewStyle = { borderRadius: 6, overflow: 'hidden' }
/** The columns of a navigation together are six points wider than their place: three on each side. */
const wider: ViewStyle = { marginHorizontal: -3 }
