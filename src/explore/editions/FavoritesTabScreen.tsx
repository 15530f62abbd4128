import { useState } from 'react'
import { offerParameters } from '../../core/links'
import { gate } from '../../core/timing'
import { pfmParams } from '../../core/tracking'
import { Wishlist, type WishlistItem } from '../../wishlist'
import { LastViewedProducts } from '../products/lastViewed'
import { openProductPage } from '../products/openProduct'
import { useExplore } from '../store/exploreStore'

/** The customer's saved products as a tab of the feed. */
export function FavoritesTabScreen() {
  const { configs, customerId, wishlistConfigs } = useExplore(({ session }) => session)
  const [mayOpen] = useState(() => gate())
  function open(item: WishlistItem, index: number) {
    if (!mayOpen()) return
    LastViewedProducts.addProductId(item.prodId, customerId)
    setTimeout(() => void openProductPage(configs.brand, item, parametersOf(item, index)), 150)
  }
  return <Wishlist configs={wishlistConfigs} onPressWishlistItem={open} />
}

/** The link's parameters: the saved offer, and for analytics where the product was pressed. */
const parametersOf = (item: WishlistItem, index: number) => [
  ...offerParameters(item),
  ...pfmParams('favoritos', 'Explore', 'Vitrine', index + 1, 'Favoritos'),
]
