/*
 * Puts the home delivery basket under its title, in a rounded frame, and picks the view of its
 * products. A hidden basket takes its title away with it.
 */
import { View } from 'react-native'
import { DEFAULT_BFF_COMPONENT_BEHAVIOURS } from '../../bff/vocabulary'
import { getLocale } from '../../texts/getLocale'
import { BasketCard, cardFrame } from './BasketCard'
import { BasketThumbnails, SingleProductCell } from './BasketProducts'
import { BasketSectionTitle } from './BasketSectionTitle'
import type { SelectionBasket } from './mapBasketSelection'

/** The basket for home delivery. */
export function OnlineBasketSection({ basket, maxProductNumber }: OnlineBasketProps) {
  if (basket.behaviour === DEFAULT_BFF_COMPONENT_BEHAVIOURS.HIDDEN) return null
  const { productList } = basket
  // Exactly one product gets the cell with its name. With two, `others` has one entry and the
  // thumbnails show; with none, `product` is undefined and the row of thumbnails is empty.
  const [product, ...others] = productList
  return (
    <>
      <BasketSectionTitle title={getLocale().basketSelection.onlineBasketTitle} />
      <View style={cardFrame}>
        <BasketCard basket={basket}>
          {product && !others.length ? (
            <SingleProductCell product={product} />
          ) : (
            <BasketThumbnails productList={productList} maxProductNumber={maxProductNumber} />
          )}
        </BasketCard>
      </View>
    </>
  )
}
type OnlineBasketProps = { basket: SelectionBasket; maxProductNumber: number }
