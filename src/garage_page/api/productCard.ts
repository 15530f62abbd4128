import { backEnd } from '../../core/api'
import { instalmentSentence, type Plan } from './instalments'

type Section<Result> = { result?: Result }
type Offer = { salesPrice?: number; paymentOptions?: Partial<Record<string, { installments?: Plan[] }>> }
type Statistics = { AverageOverallRating?: number; TotalReviewCount?: number }
/** Each section holds a result, or says why it has none. */
export type ProductCardAnswer = {
  product?: Section<{
    id?: string
    name?: string
    images?: { big?: string; medium?: string }[]
    rating?: { average?: number; reviews?: number }
  }>
  offer?: Section<{ _result?: { total?: number }; offers?: Offer[] }>
  /** The plans of a credit card for the best offer. */
  installment?: Section<Plan[]>
  reviews?: Section<{ Includes?: { Products?: Partial<Record<string, { ReviewStatistics?: Statistics }>> } }>
}

/** A product as a shelf shows it. */
export type ShelfProduct = {
  id: string
  name?: string
  image?: string
  /** In reais. */
  price?: number
  installment?: string
  offerQuantity?: number
  rating?: { average?: number; reviews?: number }
}

export async function loadProductCard(id: string): Promise<ShelfProduct> {
  const client = backEnd('garage/bffService/bffApiClient').bare()
  const { data } = await client.get<ProductCardAnswer>('/product-card', { id })
  return readProductCard(id, data)
}

/** The best of a product's offers, with the plans of a credit card, and what its reviews say. */
export function readProductCard(id: string, answer: ProductCardAnswer): ShelfProduct {
  const { name, images = [], rating, id: ratedId = id } = answer.product?.result ?? {}
  const { offers = [], _result } = answer.offer?.result ?? {}
  const best = cheapest(offers)
  const ownPlans = best?.paymentOptions?.CARTAO_VISA?.installments ?? []
  const { Products = {} } = answer.reviews?.result?.Includes ?? {}
  const statistics = Object.hasOwn(Products, ratedId) ? Products[ratedId]?.ReviewStatistics : undefined
  return {
    id,
    name,
    image: images[0]?.big || images[0]?.medium,
    price: best?.salesPrice,
    installment: best && instalmentSentence([...ownPlans, ...(answer.installment?.result ?? [])]),
    offerQuantity: best && _result?.total,
    rating: {
      average: statistics?.AverageOverallRating || rating?.average,
      reviews: statistics?.TotalReviewCount || rating?.reviews,
    },
  }
}

/** Of equal prices the first. */
const cheapest = (offers: Offer[]) =>
  offers.toSorted(({ salesPrice: one = Infinity }, { salesPrice: other = Infinity }) =>
    one === other ? 0 : one - other,
  )[0]
