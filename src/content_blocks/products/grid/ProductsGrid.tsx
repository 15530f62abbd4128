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
import { getNestedItems } from '../../../core/formats'
import { extraParams, useOpener } from '../../../core/links'
import { getPfmParamsDailyOffer } from '../../../core/tracking'
import { Spacing } from '../../../design_kit'
import { OfferRows } from './OfferRows'
import { TilePairs } from './TilePairs'

/** Published products, two side by side; the offer pages of some brands list them with their payment conditions. */
export function ProductsGrid(props: ProductsGridProps) {
  const { publicationData, screenName, onPress, configs, hotsiteType, hotsite, screen = '' } = props
  const items = getNestedItems(publicationData) ?? []
  const open = useOpener(configs)
  const { cells } = useProductCells(productIdsOf(items), screen)
  const hasOfferRows =
    configs?.dailyOfferType === 'cell' &&
    ['ovra', 'vrun'].includes(configs.brand ?? '') &&
    hotsiteType === 'offer'
  const Products = hasOfferRows ? OfferRows : TilePairs

  function press(cell: ProductCellRecord, index: number) {
    const marks = extraParams(items.findLast((item) => productIdOf(item) === cell.prodId))
    // The page opens what it is handed, and tells of the campaign that goes with it.
    if (screenName === 'hotsite') onPress?.({ ...cell, ...marks, type: 'product' })
    else open({ product: cell.prodId, parameters: getPfmParamsDailyOffer(index + 1) }, marks)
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
