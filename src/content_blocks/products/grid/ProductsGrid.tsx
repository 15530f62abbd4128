import { View } from 'react-native'
import { LoadingSpinner } from '../../../brand_views'
import {
  productIdOf,
  productIdsOf,
  PublicationLabel,
  useProductCells,
  type BlockProps,
} from '../../../content_engine'
import type { ProductCellRecord, Publication } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { orElse } from '../../../core/failures'
import { getNestedItems } from '../../../core/formats'
import { extraParams, openProductPage, tellCampaign } from '../../../core/links'
import { getPfmParamsDailyOffer } from '../../../core/tracking'
import { Spacing } from '../../../design_kit'
import { OfferRows } from './OfferRows'
import { TilePairs } from './TilePairs'

/** Published products, two side by side; the offer pages of some brands list them with their payment conditions. */
export function ProductsGrid(props: ProductsGridProps) {
  const { publicationData, screenName, onPress, configs, hotsiteType, hotsite, screen = '' } = props
  const items = getNestedItems(publicationData) ?? []
  const { cells } = useProductCells(productIdsOf(items), screen)
  const hasOfferRows =
    configs?.dailyOfferType === 'cell' &&
    ['ovra', 'vrun'].includes(configs.brand ?? '') &&
    hotsiteType === 'offer'
  const Products = hasOfferRows ? OfferRows : TilePairs

  function press(cell: ProductCellRecord, index: number) {
    const marks = extraParams(items.findLast((item) => productIdOf(item) === cell.prodId))
    void orElse('ProductsGrid Setting External Parameters error: ', undefined, () => tellCampaign(marks))
    // The page reports what it is handed once more, so the campaign goes with the product.
    if (screenName === 'hotsite') onPress?.({ ...cell, ...marks, type: 'product' })
    else void openProductPage(BrandManager.brand, cell.prodId, getPfmParamsDailyOffer(index + 1))
  }
  return (
    <>
      <PublicationLabel configs={configs} publication={hotsite} />
      {cells.length ? (
        <Products cells={cells} onPress={press} />
      ) : (
        <Spacing marginTop="md">
          <LoadingSpinner />
        </Spacing>
      )}
      <View style={{ height: 10 }} />
    </>
  )
}
type ProductsGridProps = BlockProps & {
  hotsite?: Publication | null
  /** The section of the settings that names the back end; the common one when absent. */
  screen?: string
}
