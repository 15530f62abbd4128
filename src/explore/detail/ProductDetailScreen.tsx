/*
 * Draws a product's page out of what useDetail reads from the store, and starts the load that
 * fills it. The load is dispatched when the page mounts; until it ends a spinner shows, then
 * either the page or a view that offers another try. Rows push further screens with the product
 * and its location, and the bar at the bottom puts the chosen variation in the cart.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { LoadingSpinner } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { useSavedChanges } from '../../core/favourites'
import { gate } from '../../core/timing'
import { logEvent } from '../../core/tracking'
import { getFeaturedPartnerId, imagesBySKU } from '../api/productRules'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { addProductToCart } from '../swipe_game/tinderActions'
import { exploreNavigation, type ExploreRoute } from '../navigation/exploreNavigation'
import { DiscountTag } from '../products/DiscountTag'
import { addOrRemoveProductToWishlist, markProduct } from '../products/favourites'
import { HeartButton } from '../products/HeartButton'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import { tellAddedToCart } from '../tracking/tellAddedToCart'
import { BuyButtonBar } from './BuyButtonBar'
import { LearnMoreCell, ProductSKUSelectorCell, ProductTitleCell, SectionSeparator } from './cells'
import { fetchProduct } from './detailActions'
import { ImagesSwiper } from './ImagesSwiper'
import { ProductInfoFreightCell } from './ProductInfoFreightCell'
import { ReviewCell } from './ReviewCell'
import { useDetail } from './useDetail'

/**
 * Record over BrandKey makes a brand without a title a type error.
 */
const buttonTitles: Record<BrandKey, string> = {
  ovra: 'Adicionar à Cesta',
  teka: 'Adicionar ao Carrinho',
  pilo: 'Adicionar à Cesta',
  vrun: 'Adicionar ao Carrinho',
}

/** A product's page in the feed. It is loaded again for another customer. */
export function ProductDetailScreen() {
  // A new customerId changes the key, so React drops the old Detail with its state and mounts
  // another, whose effect loads the product anew.
  const customerId = useExplore(({ session }) => session.customerId)
  return <Detail key={customerId} />
}

function Detail() {
  // isLoading counts as true while the store has no value for it, so the first render shows the
  // spinner and not the failure view.
  const { given, location, isLoading = true, product, sku, freight, isQuoting } = useDetail()
  const dispatch = useExploreDispatch()
  // The initializer runs once per mount, so renders share one gate; a gate made on each render
  // would know nothing of an earlier press.
  const [mayBuy] = useState(() => gate())
  const load = () => void dispatch(fetchProduct(given, location))
  // An effect event reads the current props without being a dependency, so the effect below runs
  // for the mount alone. A retry calls load directly and therefore doesn't log the view again.
  const begin = useEffectEvent(() => {
    load()
    logEvent('EXPLORE_LAST_VIEWED_PRODUCT_SELECTED', { productId: given.prodId })
  })
  useEffect(() => begin(), [])
  useSavedChanges((prodId, isSaved) => dispatch(markProduct(prodId, isSaved)))

  if (isLoading) return <LoadingSpinner />
  // Reached once fetchProduct has cleared isLoading without storing a product.
  if (!product) return <ConnectionFailureView title="Falha ao carregar produto" onRetry={load} />

  const sale = { product, sku, freight, isQuoting }
  // The same rule decides in fetchProduct whether a seller is asked for, so the seller's row
  // appears just for products that have one to load.
  const partnerId = getFeaturedPartnerId(product)
  // Leaves time to show the press before the next screen covers it.
  const open = (route: ExploreRoute) => () =>
    setTimeout(() => exploreNavigation.push(route, { product, location }), 150)
  function buy() {
    // The gate comes last, so a press without a chosen variation doesn't use it up. The product is
    // tested again because TypeScript doesn't carry the check above into a hoisted function.
    if (!sku || !product || !mayBuy()) return
    addProductToCart(sku.value, partnerId, product.prodId)
    tellAddedToCart(product, 'detail')
  }
  // The swiper's key holds the variation too: choosing another one mounts a new swiper, which
  // starts at picture 0 of the new list.
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <ScrollView>
        <ImagesSwiper key={`${product.prodId}-${sku?.value}`} images={imagesBySKU(product, sku)} />
        <ProductTitleCell title={product.name} />
        {sku && (product.skus?.length ?? 0) > 1 && (
          <ProductSKUSelectorCell
            sku={sku}
            onPress={() => exploreNavigation.push('SKUSelector', { product, location })}
          />
        )}
        <ProductInfoFreightCell {...sale} onPress={open('FreightCalculation')} />
        <SectionSeparator />
        {product.description ? (
          <LearnMoreCell title="Descrição" onPress={open('ProductDescription')} />
        ) : null}
        {partnerId ? (
          <>
            <LearnMoreCell title="Sobre o vendedor" onPress={open('SellerInfo')} />
            <SectionSeparator />
          </>
        ) : null}
        <ReviewCell product={product} />
        <SectionSeparator />
        {given.discountBadgeText ? (
          <DiscountTag text={given.discountBadgeText} style={{ position: 'absolute', top: 22, left: 20 }} />
        ) : null}
        <HeartButton
          isFavorited={product.isFavorited}
          size={30}
          style={{ position: 'absolute', top: 10, right: 12 }}
          onPress={() => dispatch(addOrRemoveProductToWishlist(product))}
        />
      </ScrollView>
      <BuyButtonBar {...sale} title={buttonTitles[BrandManager.brand]} onPress={buy} />
    </View>
  )
}
