import { getColorImage, selectOffersBySkus, selectSkusByVars, type Variations } from '../../offers'
import type { ProductSale } from '../store/choice/productSale'

export type VariationChoice = {
  readonly value: string
  readonly image?: string | null
  /** Why it can't be bought, alone or with the rest of the choice. */
  readonly notice?: string
}

/** The values of a variation type, colours with their picture. */
export function variationOptions(type: string, { skus, variations, selectedVars, offers }: ProductSale) {
  const { [type]: _own, ...others } = selectedVars
  const isSold = (wanted: Variations) => selectOffersBySkus(offers, selectSkusByVars(skus, wanted)).length > 0
  function noticeOf(wanted: Variations) {
    if (!isSold(wanted)) return 'Indisponível'
    return isSold({ ...others, ...wanted }) ? undefined : 'Indisponível nas opções selecionadas'
  }
  const values = (Object.hasOwn(variations, type) && variations[type]) || []
  return values.map((value): VariationChoice => {
    const wanted = { [type]: value }
    return {
      value,
      image: type === 'Cor' ? getColorImage(skus, wanted) : undefined,
      notice: noticeOf(wanted),
    }
  })
}
