import { formatMoney } from '../../core/formats'
import { ProductCard } from '../../design_kit'
import type { ShelfProduct } from '../api/productCard'

/** A recommended product with its best price. */
export const ShelfProductCard = ({ price, offerQuantity = 0, rating, onPress, ...product }: CardProps) => (
  <ProductCard
    name={product.name}
    image={{ medium: product.image }}
    offerPrice={price ? formatMoney(price) : undefined}
    ratingAverage={rating?.average}
    ratingQuantity={rating?.reviews}
    productInfo={offerQuantity > 1 ? `${offerQuantity} ofertas a partir de` : ''}
    installment={product.installment || undefined}
    size="sm"
    variant="shelf"
    onPress={onPress}
  />
)
type CardProps = ShelfProduct & { onPress: () => void }
