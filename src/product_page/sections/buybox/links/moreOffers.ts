import { formatMoney } from '../../../../design_kit'
import { getFromPrice, selectOffersBySkus, type OfferRecord } from '../../../../offers'
import { hasPrime } from '../../../core/prices/stamps'
import { strong, type Words } from '../../shared/Sentence'

type Sale = {
  /** The one that the buy box shows. */
  offer?: OfferRecord
  offers: readonly OfferRecord[]
  hasUsed: boolean
  brand: string
}

/** What else is offered of a product, and whether subscribers get it on their terms; nothing where the buy box shows it all. */
export function moreOffers({ offer, offers, hasUsed, brand }: Sale) {
  const sku = offer?._links?.sku?.id
  if (!offers.length || !sku || brand === 'vrun') return undefined
  const isNew = ({ condition }: OfferRecord) => condition === 'NEW'
  const fresh = selectOffersBySkus(offers, [sku]).filter(isNew)
  const used = offers.filter(({ condition }) => condition === 'USED')
  const isOnlyUsed = used.length === 1 && !offers.some(isNew)
  if (isOnlyUsed || (!hasUsed && fresh.length === 1)) return undefined
  return wordsOf(hasUsed, fresh)
}

function wordsOf(hasUsed: boolean, fresh: readonly OfferRecord[]): MoreOffers | undefined {
  if (hasUsed && fresh.length <= 1) return { words: ['confira aqui esse produto ', strong('usado')] }
  if (!fresh.length) return undefined
  const from = strong(`a partir de ${formatMoney(getFromPrice(fresh))}`)
  return {
    words: hasUsed
      ? ['Mais opções deste produto, novos ', from, ' e usados']
      : ['Mais opções deste produto ', from],
    isPrime: fresh.some(({ stamps }) => hasPrime(stamps?.freight)),
  }
}
type MoreOffers = { words: Words; isPrime?: boolean }
