import { fieldsOf, listOf, readNumber, readText } from '../../core/answers'
import { backEnd } from '../../core/api'
import { instalmentSentence, readPlans, type Plan } from './instalments'

type Section<Result> = { result?: Result }
type Offer = { salesPrice?: number; paymentOptions?: Partial<Record<string, { installments?: Plan[] }>> }
type Statistics = { AverageOverallRating?: number; TotalReviewCount?: number }
/** Each section holds a result, or says why it has none. */
type ProductCardAnswer = {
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

const section = <Result>(result: (value: unknown) => Result) => fieldsOf<Section<Result>>({ result })
const readAnswer = fieldsOf<ProductCardAnswer>({
  product: section(
    fieldsOf({
      id: readText,
      name: readText,
      images: listOf({ big: readText, medium: readText }),
      rating: fieldsOf({ average: readNumber, reviews: readNumber }),
    }),
  ),
  offer: section(
    fieldsOf({
      _result: fieldsOf({ total: readNumber }),
      offers: listOf<Offer>({
        salesPrice: readNumber,
        paymentOptions: fieldsOf({ CARTAO_VISA: fieldsOf({ installments: readPlans }) }),
      }),
    }),
  ),
  installment: section(readPlans),
  reviews: section(fieldsOf({ Includes: fieldsOf({ Products: fieldsOf({}) }) })),
})
const readStatistics = fieldsOf<Statistics>({
  AverageOverallRating: readNumber,
  TotalReviewCount: readNumber,
})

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
  const { data } = await client.get('/product-card', { id })
  return readProductCard(id, data)
}

/** The best of a product's offers, with the plans of a credit card, and what its reviews say. */
export function readProductCard(id: string, data: unknown): ShelfProduct {
  const answer = readAnswer(data)
  const { name, images = [], rating, id: ratedId = id } = answer.product?.result ?? {}
  const { offers = [], _result } = answer.offer?.result ?? {}
  const best = cheapest(offers)
  const ownPlans = best?.paymentOptions?.CARTAO_VISA?.installments ?? []
  const { Products = {} } = answer.reviews?.result?.Includes ?? {}
  const rated = Object.hasOwn(Products, ratedId) ? Products[ratedId] : undefined
  const statistics = readStatistics(rated?.ReviewStatistics)
  return {
    id,
    name,
    image: images[0]?.big || images[0]?.medium,
    price: best?.salesPrice,
    installment: best && instalmentSentence([...ownPlans, ...(answer.installment?.result ?? [])]),
    offerQuantity: best && _result?.total,
    rating: {
      average: statistics.AverageOverallRating || rating?.average,
      reviews: statistics.TotalReviewCount || rating?.reviews,
    },
  }
}

/** Of equal prices the first. */
const cheapest = (offers: Offer[]) =>
  offers.toSorted(({ salesPrice: one = Infinity }, { salesPrice: other = Infinity }) =>
    one === other ? 0 : one - other,
  )[0]
