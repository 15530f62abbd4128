/*
 * Draws a single published product in its cell. The container receives the published id and hands
 * the product back when it is pressed; that product is then merged with the published block and
 * passed to the page's press.
 */
import { View } from 'react-native'
import type { ProductCellRecord } from '../../../../core/api'
import { BrandManager } from '../../../../core/brand'
import { ProductListCellContainer } from '../../../showcases/vitrine/ProductListCellContainer'
import type { GridCellProps } from '../GridPage'

/** One product, loaded by the id that was published. */
export function ProductCell({ item, style, page }: GridCellProps) {
  // Later spreads win: the address built here stays only if neither the block nor the product has
  // a linkUrl key, and the product's fields replace the block's.
  const open = (product: ProductCellRecord) =>
    page.press({ linkUrl: `${BrandManager.brand}://product/${product.prodId}`, ...item, ...product })
  return (
    <View style={style}>
      <ProductListCellContainer
        productId={item.productId as string | undefined}
        configs={page.configs ?? {}}
        screen="home"
        variant={style.width && style.width < 260 ? 'vertical' : 'horizontal'}
        onPress={open}
      />
    </View>
  )
}
