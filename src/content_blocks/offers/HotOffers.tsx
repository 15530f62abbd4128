/*
 * Lists up to three of the cells it is given under a title, with a foot that leads to all offers.
 * The caller has already removed the ended ones, so a later cell moves up when one leaves. A press
 * on a cell tells the campaign in `params`, which the cells share.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { CardFooterAction, Text } from '../../brand_views'
import type { BlockConfigs } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { openers, useOpener } from '../../core/links'
import { ProductCell } from '../products/brand_cell/ProductCell'
import type { HotOffers as Content } from './HomeOffers'

/** The first offers that end soon, and the way to all of them. */
export function HotOffers({ configs, content, allProducts, hasDailyOffer }: HotOffersProps) {
  const openProduct = useOpener(configs)
  const openAll = useOpener(configs)
  const { title, productCells = [], params } = content
  const brand = configs?.brand ?? BrandManager.brand
  // The page of the day's offer is the target if there is one; otherwise a product list is opened
  // from the ids in allProducts.
  const allOffers = hasDailyOffer
    ? { link: 'oferta-do-dia' }
    : { leave: () => openers.openProductListDeepLink(brand, 'ofertas do dia', allProducts) }
  return (
    <View>
      <View style={list}>
        <Text accessibilityRole="header" style={[heading, { fontSize: BrandManager.font.size.xl }]}>
          {title}
        </Text>
        {productCells.slice(0, 3).map((cell, index) => (
          <ProductCell
            key={cell.prodId}
            product={cell}
            index={index}
            onPress={() => openProduct({ product: cell.prodId, brand }, params)}
          />
        ))}
      </View>
      <CardFooterAction title="ver todas as ofertas" onPress={() => openAll(allOffers)} />
    </View>
  )
}
type HotOffersProps = {
  configs?: BlockConfigs
  /** Without those that have ended. */
  content: Content
  /**
   * Ids for the list page. Unlike the cells, they aren't filtered by end date or cut to three.
   */
  allProducts: string[]
  /**
   * True for any offer of the day, even one without a product, which gets no card.
   */
  hasDailyOffer: boolean
}

const list: ViewStyle = { padding: 24 }
const heading: TextStyle = { marginBottom: 16, fontWeight: 'bold', color: 'black' }
