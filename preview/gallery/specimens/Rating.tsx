/*
 * Shows the rating by size, by fraction of a star and in its variant for product cards.
 */
import { Rating, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * On the card, quantity && 4 gives an average of 0 when there are no ratings and 4 otherwise.
 */
export const specimens: Specimens = {
  sizes: (
    <View>
      {(['xxs', 'xs', 'sm', 'lg'] as const).map((size) => (
        <Rating key={size} size={size} average={4.5} quantity={128} showAverage />
      ))}
    </View>
  ),
  'fractions: 0, 1.2, 3.7, 5': (
    <View>
      {[0, 1.2, 3.7, 5].map((average) => (
        <Rating key={average} average={average} quantity={12} />
      ))}
    </View>
  ),
  'on a product card': (
    <View>
      {[0, 1, 12].map((quantity) => (
        <Rating key={quantity} variant="productCard" size="xxs" average={quantity && 4} quantity={quantity} />
      ))}
    </View>
  ),
}
