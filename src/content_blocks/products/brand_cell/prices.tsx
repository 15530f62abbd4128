import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { struckThrough } from '../../parts/PriceBlock'

/** The price of a product row. */
export const RowPrice = ({ price }: { price?: string }) => (
  <Text style={{ fontSize: BrandManager.font.size.lg, fontWeight: 'bold', color: 'black', marginRight: 8 }}>
    {price}
  </Text>
)

/** The price that the product had before. */
export const FormerPrice = ({ priceFrom }: { priceFrom?: string }) =>
  priceFrom ? (
    <Text
      style={[
        struckThrough,
        { fontSize: BrandManager.font.size.xs, color: BrandManager.colors.darkGray, marginRight: 6 },
      ]}
    >
      {priceFrom}
    </Text>
  ) : null
