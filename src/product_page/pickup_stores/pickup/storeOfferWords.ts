import type { BrandKey } from '../../../core/brand'
import { formatMoney } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import { strong, type Words } from '../../shared/Sentence'
import { storeWords } from './storeWords'

/** How to get a product from a store, with the price there unless the product is sold only in stores. */
export function storeOfferWords(offer: OfferRecord, brand: BrandKey, isOnlyOffer: boolean): Words {
  const { pickUp, place } = storeWords[brand]
  if (isOnlyOffer)
    return [`${pickUp} ${place} sem pagar frete ou\n`, strong('receba em casa'), ' ainda hoje!']
  const [atOnce] = offer.paymentOptions?.CARTAO_VISA?.installments ?? []
  const isReduced = (atOnce?.discount?.rate ?? 0) > 0
  return [
    'Compre por ',
    strong(formatMoney(isReduced ? atOnce?.value : offer.salesPrice)),
    isReduced && ' em 1x no cartão,',
    ` e ${pickUp} na loja, sem pagar frete, ou receba em casa `,
    strong('mais rápido!'),
  ]
}
