/*
 * Sets the small parts of a product's display side by side: stars, discount flags and the stamp of
 * its condition.
 */
import { DiscountFlag, ProductConditionStamp, RatingStars } from '../../../src/content_blocks'
import { View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const row = { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 12 } as const
/**
 * Stock is the text 'true', not a boolean; the specimen at the end adds a launch date to a copy.
 */
const inStock = { prodId: '1', name: 'Livro', stock: 'true' }

/**
 * The ratings and sizes also serve as React keys, so a number may stand just once in its list.
 */
export const specimens: Specimens = {
  'stars: 0.1, 1.25, 2.5, 3.8, 4.7, 5': (
    <View style={row}>
      {[0.1, 1.25, 2.5, 3.8, 4.7, 5].map((rating) => (
        <RatingStars key={rating} rating={rating} size={16} spacing={2} />
      ))}
    </View>
  ),
  'sizes of stars': (
    <View style={row}>
      {[8.5, 10, 12, 13, 16, 20].map((size) => (
        <RatingStars key={size} rating={4.5} size={size} />
      ))}
    </View>
  ),
  'discounts of 15% and 3%, and on the offer of the day': (
    <View style={row}>
      <DiscountFlag discountBadgeText="15%" />
      <DiscountFlag discountBadgeText="3%" />
      <DiscountFlag discountBadgeText="42%" type="cardOfertaDoDia" />
    </View>
  ),
  'before its launch': (
    <ProductConditionStamp product={{ ...inStock, launchingAt: '2099-01-01' }} screen="home" />
  ),
}
