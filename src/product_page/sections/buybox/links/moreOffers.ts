import { formatMoney } from '../../../../design_kit'
import { getFromPrice, selectOffersBySkus, type OfferRecord } from '../../../../offers'
import { strong, type Words } from '../../shared/Sentence'

type Sale = {
  /** The one that the buy box shows. */
  offer?: OfferRecord
  offers: readonly OfferRecord[]
  hasUsed: boolean
  brand: string
}

/** What else is offered of a product, with the new offers of the same SKU; nothing where the buy box shows it all. */
export function moreOffers({ offer, offers, hasUsed, brand }: Sale) {
  const sku = offer?._links?.sku?.id
  if (!offers.length || !sku || brand === 'vrun') return undefined
  const isNew = ({ condition }: OfferRecord) => condition === 'NEW'
  const fresh = selectOffersBySkus(offers, [sku]).filter(isNew)
  const used = offers.filter(({ condition }) => condition === 'USED')
  const isOnlyUsed = used.length === 1 && !offers.some(isNew)
  if (isOnlyUsed || (!hasUsed && fresh.length === 1)) return undefined
  const words = wordsOf(hasUsed, fresh)
  return words && { words, fresh }
}

function wordsOf(hasUsed: boolean, fresh: readonly OfferRecord[]): Words | undefined {
  const from = strong(`a partir de ${formatMoney(getFromPrice(fresh))}`)
  if (hasUsed && fresh.length > 1) return ['Mais opções deste produto, novos ', from, ' e usados']
  if (hasUsed) return ['confira aqui esse produto ', strong('usado')]
  return fresh.length ? ['Mais opções deste produto ', from] : undefined
}
