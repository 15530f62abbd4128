/*
 * Shows the first three of the products viewed last, inside a titled brand container, and leads
 * from there to a product or to the full list. Cells arrive ready in data, while productIds serves
 * the full list alone. The brand comes from the configs or else from the running app, and picks
 * heading, action text and colours from the records at the end.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import type { BlockConfigs } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { offerParameters, openers, useOpener } from '../../../core/links'
import { pfmParams } from '../../../core/tracking'
import { campaignOf } from '../../home/campaignOf'
import type { RecommendedProducts } from '../../recommended/Recommendation'
import { ViewedProduct } from './ViewedProduct'

/** The products that the customer looked at last, on the line of time. */
export function LastViewed({ data, configs = {}, style }: LastViewedProps) {
  const open = useOpener(configs)
  const { title, placementId, productCells, productIds = [] } = data ?? {}
  // The opener hook has to stay above this return, so that it runs on every render.
  if (!productCells?.length) return null
  const { brand = BrandManager.brand } = configs
  // An empty title falls back too. Tracking below still gets the title as it came, not the
  // fallback.
  const heading = title || headings[brand]
  const campaign = campaignOf(configs, 'home_last_viewed_crmkey')
  const placeOf = (position: number) => pfmParams(title, 'Home', placementId, position, 'Recomendacao')

  // The offer's parameters come first and the tracking of its place after them; the campaign goes
  // along with a product but not with the full list.
  const openProduct = (cell: ProductCellRecord, index: number) =>
    open({ product: cell.prodId, brand, parameters: [...offerParameters(cell), ...placeOf(index)] }, campaign)
  // Offered only for more than three ids, since three are on the shelf already: with four the
  // action appears. Its tracking position is the number of ids, so 8 ids give 8, one past the last
  // index.
  const listAll = () =>
    open({
      // Passed as a function, so the list doesn't open until the opener calls it.
      leave: () => openers.openProductListDeepLink(brand, heading, productIds, placeOf(productIds.length)),
    })
  return (
    <BrandContainer
      title={heading}
      actionTitle={actions[brand]}
      onActionPress={productIds.length > 3 ? listAll : undefined}
      innerContainerType="card"
      backgroundColor={isOnGrey[brand] ? BrandManager.colors.lighterGray : undefined}
      style={[style, isInset[brand] && { marginHorizontal: 12 }]}
    >
      <View style={{ paddingHorizontal: 20 }}>
        {productCells.slice(0, 3).map((cell, index) => (
          <ViewedProduct
            key={`lastViewed-${index}-${cell.prodId}`}
            product={cell}
            brand={brand}
            isLatest={index === 0}
            onPress={() => openProduct(cell, index)}
          />
        ))}
      </View>
    </BrandContainer>
  )
}
type LastViewedProps = {
  data?: RecommendedProducts | null
  configs?: BlockConfigs
  style?: StyleProp<ViewStyle>
}

const actions: Record<BrandKey, string> = {
  ovra: 'ver todos',
  teka: 'Ver todos',
  pilo: 'Ver todos',
  vrun: 'ver todos',
}
/**
 * Brands marked false pass no background colour at all and leave it to the container.
 */
const isOnGrey: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
/**
 * The inset stands after the caller's style and so overrides a marginHorizontal given there.
 */
const isInset: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: true, vrun: true }
/** For a shelf to which the vendor gives no title. */
const headings: Record<BrandKey, string> = {
  ovra: 'continue de onde você parou',
  teka: 'continue de onde parou',
  pilo: 'Continue de onde parou',
  vrun: 'continue de onde você parou',
}
