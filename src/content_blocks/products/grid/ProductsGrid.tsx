import { View } from 'react-native'
import { productIdsOf, PublicationLabel, useProductCells, type BlockProps } from '../../../content_engine'
import type { ProductCellRecord, Publication } from '../../../core/api'
import type { BrandKey } from '../../../core/brand'
import { getNestedItems } from '../../../core/formats'
import { extraParams, useOpener } from '../../../core/links'
import { getPfmParamsDailyOffer } from '../../../core/tracking'
import { HighRoom } from '../../parts/Room'
import { pressedProduct } from '../pressedProduct'
import { OfferRows } from './OfferRows'
import { TilePairs } from './TilePairs'

/** Published products, two side by side; the offer pages of some brands list them with their payment conditions. */
export function ProductsGrid(props: ProductsGridProps) {
  const { publicationData, screenName, onPress, configs, hotsiteType, hotsite, screen = '' } = props
  const items = getNestedItems(publicationData) ?? []
  const open = useOpener(configs)
  const { loading, cells } = useProductCells(productIdsOf(items), screen)
  const hasOfferRows =
    configs?.dailyOfferType === 'cell' &&
    configs.brand !== undefined &&
    mayHaveRows[configs.brand] &&
    hotsiteType === 'offer'
  const Products = hasOfferRows ? OfferRows : TilePairs

  function press(cell: ProductCellRecord, index: number) {
    const pressed = pressedProduct(cell, items)
    if (screenName === 'hotsite') onPress?.(pressed)
    else open({ product: cell.prodId, parameters: getPfmParamsDailyOffer(index + 1) }, extraParams(pressed))
  }
  return (
    <>
      <PublicationLabel configs={configs} publication={hotsite} />
      {loading && <HighRoom height={310 * Math.ceil(items.length / 2)} />}
      {cells.length > 0 && (
        <View style={{ paddingBottom: 10 }}>
          <Products cells={cells} onPress={press} />
        </View>
      )}
    </>
  )
}
type ProductsGridProps = BlockProps & {
  hotsite?: Publication | null
  /** The section of the settings that names the back end; the common one when absent. */
  screen?: string
}
/** Whether offer pages can be set to list their products in rows. */
const mayHaveRows: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: true }
