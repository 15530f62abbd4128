/*
 * Loads the products of a live block and draws them as a sideways row of cards. Pressing a card
 * opens its product, while its button hands the product to the native cart and leaves the customer
 * on the page. The ids added so far are kept in this component's state, where they set the look of
 * the buttons and stop a second adding.
 */
import { FlatList, View } from 'react-native'
import { CardTitle } from '../../../brand_views'
import {
  carouselHelper,
  productIdsOf,
  PublicationLabel,
  textsOf,
  type BlockProps,
} from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { logFailure } from '../../../core/failures'
import { getTextStyled } from '../../../core/formats'
import { useOpener } from '../../../core/links'
import { useLoad, useWrittenState } from '../../../core/loading'
import { NativeBridge } from '../../../core/shell'
import { logAnalyticsActionEvent } from '../../../core/tracking'
import { screenWidth } from '../../../platform/screenSize'
import { LiveCard } from './LiveCard'

/** The products of a live broadcast, which go into the basket without a way off the page. */
export function LiveCarousel({ componentData, publicationData, configs, width = screenWidth() }: BlockProps) {
  const { tag, sortBy, showcaseTitle } = textsOf(componentData)
  // The key of the load: a change of tag, order or named products loads again, a change of title
  // doesn't. With a single named product and no tag it is ',,1292003'.
  const wanted = [tag, sortBy, ...productIdsOf(componentData?.children)].join()
  const { state } = useLoad(wanted, () => loadProducts(componentData))
  // `added` is what this draw shows; readAdded gives what was written last, which matters to a
  // press that comes before the next draw.
  const [added, setAdded, readAdded] = useWrittenState<readonly string[]>([])
  const open = useOpener(configs)
  // A failed load gives an empty list as well, so neither title nor cards are drawn.
  const products = state.status === 'ready' ? state.data : []

  function openProduct({ prodId: productId }: ProductCellRecord) {
    open({ product: productId })
    track('ProductSelected', { productId })
  }
  function add(product: ProductCellRecord) {
    if (readAdded().includes(product.prodId)) return
    try {
      addToCart(product)
      // Noted only after the call: if it throws, the id stays out and the button can be pressed
      // again.
      setAdded([...readAdded(), product.prodId])
    } catch (failure) {
      logFailure('addLineToCart.error: ', failure)
    }
  }
  return (
    <>
      <PublicationLabel configs={configs} publication={publicationData} />
      {state.status === 'loading' && <View style={{ height: usualHeight }} />}
      {products.length > 0 && (
        <>
          <CardTitle title={getTextStyled(showcaseTitle)} />
          <FlatList
            horizontal
            data={products}
            keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
            renderItem={({ item }) => (
              <LiveCard
                product={item}
                width={width * 0.83}
                isAdded={added.includes(item.prodId)}
                onPress={() => openProduct(item)}
                onAdd={() => add(item)}
              />
            )}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={{ gap: 12, paddingHorizontal: 12, paddingTop: 4, paddingBottom: 12 }}
          />
        </>
      )}
    </>
  )
}

/** The place that products keep while they are on their way. */
const usualHeight = 294

/** Those that a tag finds; without one editors name them. */
async function loadProducts(component: BlockProps['componentData']): Promise<ProductCellRecord[]> {
  const { tag, sortBy } = textsOf(component)
  const children = component?.children
  if (tag) return carouselHelper.getIdsFromTag(tag, carouselHelper.getSortByParam(sortBy))
  // No children, or no answer for them, ends as an empty list, so the caller can read its length.
  return (children?.length && (await carouselHelper.getProducts(children))) || []
}

/** The shell doesn't tell what becomes of it. */
function addToCart({ prodId: productId, productSku: sku = '', partnerId: seller = '' }: ProductCellRecord) {
  // The cart screen stays closed, which keeps the customer on the page.
  const options = { skipServiceSelling: true, openCartScreenAfterAdd: false }
  NativeBridge.CartManager.addProductToCart({ productId, sku, seller, ...options })
  track('AddToCart', { productId, sku, sellerId: seller })
}

/**
 * The brand is read at each event. For 'AddToCart' under pilo the reported name is
 * 'PILO:LiveCarousel:AddToCart'.
 */
const track = (action: string, data: Record<string, unknown>) =>
  logAnalyticsActionEvent(BrandManager.brand, 'LiveCarousel', action, data)
