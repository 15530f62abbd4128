import { createElement, memo, type ReactNode } from 'react'
import { View, type ImageStyle } from 'react-native'
import { linesOfName } from '../../../brand_views'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { BadgePicture } from '../../parts/BadgePicture'
import { CardRow } from './CardRow'
import { CompactRow } from './CompactRow'
import type { RowProps } from './RowProps'
import { TimedRow } from './TimedRow'

/** A product as a small row, laid out as the running brand does. */
export const ProductCell = memo(function ProductCell(props: ProductCellProps) {
  const { product, onPress, index, numberOfLines = linesOfName() } = props
  const content = (
    <>
      {createElement(layouts[BrandManager.brand](), { product, index, numberOfLines })}
      <BadgePicture badgeImage={product.badgeImage} size={30} style={corners[BrandManager.brand]} />
    </>
  )
  return onPress ? <Touchable onPress={onPress}>{content}</Touchable> : <View>{content}</View>
})
type ProductCellProps = Partial<RowProps> & {
  product: RowProps['product']
  /** Without it the row takes no touches. */
  onPress?: () => void
}

/** Cards lie a little within their place. */
const corners: Partial<Record<BrandKey, ImageStyle>> = { teka: { top: 4, left: 4 } }

const layouts: Record<BrandKey, () => (props: RowProps) => ReactNode> = {
  ovra: () => TimedRow,
  teka: () => CardRow,
  pilo: () => CompactRow,
  vrun: () => TimedRow,
}
