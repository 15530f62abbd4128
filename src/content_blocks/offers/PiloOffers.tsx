/*
 * Shows the offer of the day in large and the second to fourth hot offers below it. The first cell
 * is skipped because loadOffers makes it the offer of the day for this brand. The large product
 * and the small cells share `press`, which finds the campaign and opens the product.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../brand_views'
import { PublicationLabel } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { offerParameters, openers, useOpener } from '../../core/links'
import type { ProductCellRecord } from '../../core/api'
import { ProductCell } from '../products/brand_cell/ProductCell'
import type { HomeOffersProps } from './HomeOffers'
import { LargeOffer } from './LargeOffer'

/** The offer of the day as a large picture, over the next three that end soon. */
export function PiloOffers({ data, configs, item, style }: PiloOffersProps) {
  const open = useOpener(configs)
  const { dailyOffer, hotOffers, finalDate } = data ?? {}
  const { title = '', productCells, productIds = [], extraParams } = hotOffers ?? {}
  const product = dailyOffer?.product
  if (!product && !productCells?.length) return null
  /** Each product comes with the campaign of its own published item. */
  function press(cell: ProductCellRecord) {
    // Looked up by id, because cells and published ids can be out of step. With ids 1, 7, 8, 9 and
    // cells for 1 and 8, product 8 is the second cell but has index 2 here, so it gets the third
    // campaign. An unlisted id gives -1 and thus no campaign.
    const campaign = extraParams?.[productIds.indexOf(cell.prodId)]
    open({ product: cell.prodId, parameters: offerParameters(cell) }, campaign ?? undefined)
  }
  // Takes the published ids, not the cells, so the list can hold more products than are drawn
  // here.
  const listAll = () => openers.openProductListDeepLink(BrandManager.brand, title, productIds)
  return (
    <View style={style}>
      <PublicationLabel configs={configs} model={item} />
      <BrandContainer
        title={title}
        actionTitle="Ver todos"
        onActionPress={() => open({ leave: listAll })}
        innerContainerType="card"
        style={{ marginHorizontal: 12 }}
      >
        {product && (
          <LargeOffer
            product={product}
            finalDate={typeof finalDate === 'string' ? finalDate : undefined}
            onPress={() => press(product)}
          />
        )}
      </BrandContainer>
      <View style={{ marginHorizontal: 12 }}>
        {productCells?.slice(1, 4).map((cell, index) => (
          <View key={cell.prodId} style={index > 0 && separated}>
            <ProductCell product={cell} index={index} onPress={() => press(cell)} />
          </View>
        ))}
      </View>
    </View>
  )
}
type PiloOffersProps = HomeOffersProps & { style?: StyleProp<ViewStyle> }

/**
 * Applied from the second cell on, so the line stands between cells and not above the first.
 */
const separated: ViewStyle = { borderTopWidth: 1, borderTopColor: '#f1f1f1' }
