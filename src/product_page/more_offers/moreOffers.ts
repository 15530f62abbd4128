import type { BrandKey } from '../../core/brand'
import { formatMoney } from '../../design_kit'
import { getFromPrice, selectOffersByCondition, selectOffersBySkus, type OfferRecord } from '../../offers'
import { showsUsedOffers } from '../config/showsUsedOffers'
import { hasPrime } from '../product/stamps'
import { strong, type Words } from '../shared/Sentence'

type Sale = {
  /** The offer in the buy box. */
  offer?: OfferRecord
  offers: readonly OfferRecord[]
  brand: BrandKey
}

/** The text and seal of the link to other offers of the same SKU; undefined when there are none to show. */
export function moreOffers({ offer, offers, brand }: Sale) {
  const sku = offer?._links?.sku?.id
  if (!sku || showsUsedOffers[brand]) return undefined
  const ofSku = selectOffersBySkus(offers, [sku])
  const fresh = selectOffersByCondition(ofSku, 'NEW')
  const used = selectOffersByCondition(ofSku, 'USED')
  return fresh.length + used.length > 1 ? wordsOf(used.length > 0, fresh) : undefined
}

function wordsOf(hasUsed: boolean, fresh: readonly OfferRecord[]): MoreOffers | undefined {
  if (hasUsed && fresh.length <= 1)
    return { words: ['confira aqui esse produto ', strong('usado')], isUsed: true }
  if (!fresh.length) return undefined
  const from = strong(`a partir de ${formatMoney(getFromPrice(fresh))}`)
  return {
    words: hasUsed
      ? ['Mais opções deste produto, novos ', from, ' e usados']
      : ['Mais opções deste produto ', from],
    isPrime: fresh.some(({ stamps }) => hasPrime(stamps?.freight)),
  }
}
type MoreOffers = {
  words: Words
  isPrime?: boolean
  /** Whether the link opens the used offers. */
  isUsed?: boolean
}
