import { textsOf, useProductCells } from '../../../content_engine'
import { isInStock } from '../../parts/productState'
import { ProductPin, type ProductPinProps } from './ProductPin'

/** The product of a published pin. One that can't be bought has no dot on the picture. */
export function ProductPinModal(pin: ProductPinModalProps) {
  const { pid } = textsOf(pin.item)
  const product = useProductCells([pid]).cells.find(isInStock)
  return product ? <ProductPin key={product.prodId} {...pin} product={product} /> : null
}
type ProductPinModalProps = Omit<ProductPinProps, 'product'>
