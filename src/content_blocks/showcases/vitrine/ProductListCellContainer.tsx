/*
 * Settles which product a card shows and in which of three states the cell is: spinner, sold-out
 * card or product card. A product handed in wins over one looked up by id. The chosen record goes
 * through cardOf, which maps it to the card's props and drops what the caller has switched off.
 */
import { View, type ViewStyle } from 'react-native'
import { useProductCells, type BlockConfigs } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { Loading, ProductCard, type ProductCardProps } from '../../../design_kit'
import { isInStock } from '../../parts/productState'

/** One product on a card: the given one, else the one that an id names. Without a product the card says sold out. */
export function ProductListCellContainer(props: ProductListCellContainerProps) {
  const { productId, productCell, configs, screen, variant = 'horizontal', loading = true, onPress } = props
  // The hook can't be called conditionally, so an empty list of ids stands for "look nothing up":
  // when the product is already given, or when there are no settings.
  const found = useProductCells(productCell || !configs ? [] : [productId], screen)
  const product = productCell ?? found.cells[0]
  // With loading set to false no spinner shows, and the sold-out card fills the cell until a
  // product is found.
  const waiting = loading && !product && found.loading
  return (
    <View style={box}>
      {waiting && <Loading size="lg" variant="brand" />}
      {!waiting && !product && <ProductCard variant={variant} inStock={false} />}
      {product && (
        <ProductCard {...cardOf(product, props)} variant={variant} onPress={() => onPress(product)} />
      )}
    </View>
  )
}
type ProductListCellContainerProps = {
  productId?: string
  productCell?: ProductCellRecord
  /** Nothing is loaded without the screen's settings. */
  configs?: BlockConfigs
  screen: string
  variant?: ProductCardProps['variant']
  /** Whether a spinner shows while the product loads. */
  loading?: boolean
  showInfo?: boolean
  showPrime?: boolean
  showInstallment?: boolean
  showStampDiscount?: boolean
  /**
   * Gets the record on the card. The sold-out card is drawn without a handler, so this is never
   * called without a product.
   */
  onPress: (product: ProductCellRecord) => void
}

/**
 * The first three switches are on unless the caller passes false, the stamp is off unless it
 * passes true. A price of "R$ 10,00" becomes "10,00". For the stamp, parseInt turns a text such as
 * "15% OFF" into 15; a missing text gives NaN, which the "|| undefined" turns into no stamp, as it
 * does a 0.
 */
function cardOf(product: ProductCellRecord, shown: ProductListCellContainerProps): ProductCardProps {
  const { showInfo = true, showPrime = true, showInstallment = true, showStampDiscount = false } = shown
  const { images, name, price, rating, numReviews, prime, installment, priceHeadline } = product
  return {
    image: images?.[0] ? { small: images[0] } : undefined,
    name,
    offerPrice: price?.replace('R$ ', ''),
    ratingAverage: rating,
    ratingQuantity: numReviews,
    inStock: isInStock(product),
    productInfo: showInfo && priceHeadline?.type === 'OFFER_QUANTITY' ? priceHeadline.title : undefined,
    prime: showPrime ? prime?.xpPrime || prime?.rpPrime : undefined,
    installment: showInstallment ? installment : undefined,
    stampDiscount: showStampDiscount ? parseInt(product.discountBadgeText ?? '') || undefined : undefined,
  }
}

/**
 * The minimum height keeps room for a card while the cell holds just the spinner.
 */
const box: ViewStyle = { minHeight: 180, marginHorizontal: 10 }
