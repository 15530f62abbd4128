import { createElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { BannerCell } from './cells/BannerCell'
import {
  CarouselCell,
  CouponCell,
  FactoryCell,
  NavigationCell,
  QuestionCell,
  RichTextCell,
} from './cells/blockCells'
import type { GridCellProps } from './GridPage'
import { PictureCell } from './cells/PictureCell'
import { ProductCell } from './cells/ProductCell'
import { gridCellStyle } from './gridCellStyle'

/** A published block in its place of a grid. */
export function GridCell(props: GridCellProps) {
  if (!props.item) return null
  return createElement(cells.get(props.item.type)?.() ?? FactoryCell, props)
}

const cells = new Map<unknown, () => (props: GridCellProps) => ReactNode>([
  ['zemba-image', () => PictureCell],
  ['zemba-content', () => StackCell],
  ['zemba-navigation', () => NavigationCell],
  ['zemba-banner', () => BannerCell],
  ['zemba-product', () => ProductCell],
  ['zemba-rich-text', () => RichTextCell],
  ['zemba-faq', () => QuestionCell],
  ['cross-cupom', () => CouponCell],
  ['zemba-carousel', () => CarouselCell],
])

/** Cells of their own, one below another. */
function StackCell({ item, page }: GridCellProps) {
  const { columnWidth, base } = page
  return (
    <View>
      {item.children?.map((child, index) => (
        <GridCell
          key={`${child?._id}${index}`}
          item={child}
          style={gridCellStyle(columnWidth, 1, base, index)}
          page={page}
        />
      ))}
    </View>
  )
}
