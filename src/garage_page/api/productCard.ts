import { readNumber, readRecord, readRecords, readText, type Given } from '../../core/answers'
import { backEnd } from '../../core/api'
import { instalmentSentence, readPlans } from './instalments'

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
export function readProductCard(id: string, answer: unknown): ShelfProduct {
  const sections = readRecord(answer)
  const product = readRecord(resultOf(sections.product))
  const offer = readRecord(resultOf(sections.offer))
  const [picture = {}] = readRecords(product.images)
  const best = cheapest(readRecords(offer.offers, readOffer))
  const statistics = statisticsOf(resultOf(sections.reviews), readText(product.id) ?? id)
  const rating = readRecord(product.rating)
  return {
    id,
    name: readText(product.name),
    image: readText(picture.big) || readText(picture.medium),
    price: best?.price,
    installment: best && instalmentSentence([...best.plans, ...readPlans(resultOf(sections.installment))]),
    offerQuantity: best && readNumber(readRecord(offer._result).total),
    rating: {
      average: readNumber(statistics.AverageOverallRating) || readNumber(rating.average),
      reviews: readNumber(statistics.TotalReviewCount) || readNumber(rating.reviews),
    },
  }
}

/** Each section holds a result, or says why it has none. */
const resultOf = (section: unknown) => readRecord(section).result

const readOffer = ({ salesPrice, paymentOptions }: Given) => ({
  price: readNumber(salesPrice),
  plans: readPlans(readRecord(readRecord(paymentOptions).CARTAO_VISA).installments),
})
type Offer = ReturnType<typeof readOffer>

function statisticsOf(reviews: unknown, id: string) {
  const rated = readRecord(readRecord(readRecord(reviews).Includes).Products)
  return readRecord(Object.hasOwn(rated, id) ? readRecord(rated[id]).ReviewStatistics : undefined)
}

/** Of equal prices the first. */
const cheapest = (offers: Offer[]) =>
  offers.toSorted(({ price: one = Infinity }, { price: other = Infinity }) =>
    one === other ? 0 : one - other,
  )[0]
