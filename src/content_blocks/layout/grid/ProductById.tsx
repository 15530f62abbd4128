import { productIdOf, type PublishedItem, type PublishedPage } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { ProductListCellContainer } from '../../showcases/vitrine/ProductListCellContainer'

/** One product, loaded by the id that was published; a narrow cell has it upright. */
export function ProductById({ item, page }: { item: PublishedItem; page: PublishedPage }) {
  const { configs = {}, width, press } = page
  return (
    <ProductListCellContainer
      productId={productIdOf(item)}
      configs={configs}
      screen="home"
      variant={width && width < 260 ? 'vertical' : 'horizontal'}
      onPress={(product) =>
        press({ linkUrl: `${BrandManager.brand}://product/${product.prodId}`, ...item, ...product })
      }
    />
  )
}
