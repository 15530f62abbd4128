import { useProductCells } from '../../../content_engine'
import { ProductPin, type ProductPinProps } from './ProductPin'

/** The product of a published pin. One that can't be bought has no dot on the picture. */
export function ProductPinModal({ screen, ...pin }: ProductPinModalProps) {
  const { pid } = pin.item as { pid?: string }
  const product = useProductCells([pid], { screen }).cells.find(({ stock }) => stock === 'true')
  return product ? <ProductPin key={product.prodId} {...pin} product={product} /> : null
}
export type ProductPinModalProps = Omit<ProductPinProps, 'product'> & { screen?: string }
