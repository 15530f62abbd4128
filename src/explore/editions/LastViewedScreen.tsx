/*
 * Loads the products viewed last into the store when the screen mounts, and shows them as a grid,
 * a spinner or an invitation to explore. The list lives in the `recommendations` state, and
 * changes of saved products are written into it through `markProduct`, so the hearts follow
 * without another load. A press passes a gate and then opens the product's page with its place in
 * the list for analytics.
 */
import { useEffect, useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { LoadingSpinner } from '../../brand_views'
import { useSavedChanges } from '../../core/favourites'
import { gate } from '../../core/timing'
import { pfmParams } from '../../core/tracking'
import { LongList } from '../../design_kit'
import { StatusBar } from '../../platform/StatusBar'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { fetchProductList } from '../detail/detailActions'
import { exploreColors } from '../exploreColors'
import { exploreNavigation } from '../navigation/exploreNavigation'
import ultimos_vistos_gray from '../pictures/ultimos_vistos_gray.png'
import { ExploreProductCell } from '../products/ExploreProductCell'
import { addOrRemoveProductToWishlist, markProduct } from '../products/favourites'
import { openProductPage } from '../products/openProduct'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'

/** An empty cell that completes the last row. */
const noProduct = { prodId: 'PLACE_HOLDER', name: '', price: '' } as ExploreProduct

/** The products that the customer opened last from the feed. */
export function LastViewedScreen() {
  // The customer is the key, so another customer mounts `LastViewed` afresh and its effect fetches
  // the list again.
  const customerId = useExplore(({ session }) => session.customerId)
  return <LastViewed key={customerId} />
}

function LastViewed() {
  const dispatch = useExploreDispatch()
  const { productList, showProductListLoadingSpinner } = useExplore((state) => state.recommendations)
  const brand = useExplore(({ session }) => session.configs.brand)
  const { width, height } = useWindowDimensions()
  // The gate is kept in state because a new one on each render would forget the presses before it.
  const [mayOpen] = useState(() => gate())
  // The list is keyed by this number too, so turning the phone mounts a new list instead of
  // changing the columns of a living one. On a screen 400 wide and 800 high there are 2 columns,
  // and images are 400 / 2 - 30 = 170 wide.
  const columns = width < height ? 2 : 4
  useEffect(() => void dispatch(fetchProductList()), [dispatch])
  useSavedChanges((prodId, isSaved) => dispatch(markProduct(prodId, isSaved)))

  // This comes before the check for an empty list, so that a customer isn't told there are no
  // products while they are still loading.
  if (showProductListLoadingSpinner)
    return (
      <View style={{ flex: 1, backgroundColor: 'white' }}>
        <LoadingSpinner />
      </View>
    )
  if (!productList.length)
    return (
      <ConnectionFailureView
        image={ultimos_vistos_gray}
        title="Você ainda não viu nenhum produto"
        message="Navegue pelos produtos que mais gosta. Aqui você encontrará os últimos produtos vistos"
        retryText="Explorar produtos"
        onRetry={() => exploreNavigation.navigate('Tab1Navigation')}
      />
    )
  // In two columns, 5 products get one empty cell and fill 3 rows of 2.
  const isOdd = productList.length % 2 === 1
  return (
    <View style={{ flex: 1, padding: 8, backgroundColor: exploreColors.ground }}>
      <StatusBar barStyle="light-content" />
      <LongList
        key={columns}
        numColumns={columns}
        data={isOdd ? [...productList, noProduct] : productList}
        keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
        renderItem={({ item, index }) => (
          <ExploreProductCell
            product={item}
            imageSize={width / columns - 30}
            onPress={() =>
              mayOpen() &&
              void openProductPage(
                brand,
                item,
                pfmParams('favoritos', 'Explore', 'Vitrine', index + 1, 'Favoritos'),
              )
            }
            onPressFavorite={() => dispatch(addOrRemoveProductToWishlist(item))}
          />
        )}
        ListFooterComponent={<View style={{ height: 15 }} />}
      />
    </View>
  )
}
