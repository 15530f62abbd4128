import { View, type ViewStyle } from 'react-native'
import { pageOf, within, type BlockProps } from '../../../content_engine'
import { extraParams, orProduct, targetOf, useOpener } from '../../../core/links'
import { osName } from '../../../platform/os'
import { screenWidth } from '../../../platform/screenSize'
import { Rows } from '../Rows'
import { GridCell } from './GridCell'
import { gridCellStyle } from './gridCellStyle'
import { gridSpacing } from './gridSpacing'
import type { GridModel } from './toZembaGridModel'

/** Draws a grid that has been prepared. */
export function ZembaGridView({ data: model, onPress, ...shared }: ZembaGridViewProps) {
  const { configs, margins } = shared
  const open = useOpener(configs)
  const { content, isZembaNavigation } = model ?? {}
  const columns = Number(content?.numberOfColumns)
  if (!model || !content?.children?.length || !columns) return null
  const spacing = gridSpacing(configs)
  const side = content.outerHorizMargin ? spacing : 0
  const total = content.width ?? screenWidth()
  const base = {
    marginLeft: content.innerHorizMargin && columns > 1 ? spacing : 0,
    marginTop: content.innerVertMargin ? spacing : 0,
    ...(isZembaNavigation ? overlap() : {}),
  }
  const outer = content.outerVertMargin || isZembaNavigation ? spacing : 0
  const columnWidth = (total - 2 * side + (isZembaNavigation ? 6 : 0)) / columns
  const page = {
    ...within(pageOf(shared), isZembaNavigation ? 'navigation' : 'grid'),
    // Requests and analytics know the blocks of every grid as the home's.
    screenName: 'home',
    press: onPress ?? ((item) => open(orProduct(targetOf(item, linkFields)), extraParams(item))),
  }
  const cells = { page, columnWidth, base }
  return (
    <View
      style={[
        {
          marginHorizontal: side,
          // Where the page has a margin below each block, as the home does, the grid has that one and none above.
          marginTop: margins?.bottom ? 0 : outer,
          marginBottom: margins?.bottom || outer,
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
            cells={cells}
          />
        ))}
      </Rows>
    </View>
  )
}
type ZembaGridViewProps = BlockProps & { data?: GridModel | null }

/** Overlaps the borders of neighbouring cells. */
const overlap = () =>
  osName === 'ios' ? { marginRight: -1, marginBottom: -1 } : { marginLeft: -1, marginTop: -1 }
const linkFields = ['linkUrl', 'link', 'url', 'linkurl']
const rounded: ViewStyle = { borderRadius: 6, overflow: 'hidden' }
/** The columns of a navigation extend three points beyond its place on each side. */
const wider: ViewStyle = { marginHorizontal: -3 }
