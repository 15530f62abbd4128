/*
 * Turns a product and a review's place, rating and date into one complete review record. Sentences
 * are picked by arithmetic on the product id and place, while optional parts such as the photo,
 * badge and votes come from a generator seeded with the same two numbers. The rating chooses the
 * word list and decides whether a photo or extra praise is possible at all.
 */
import type { Product } from '../catalogue/products'
import { random } from '../catalogue/random'
import { topicOf } from '../catalogue/topics'
import { picturesOf } from '../product_page/pictures'
import { details, fair, happy, nicknames, unhappy } from './words'

const wordsFor = (rating: number) => (rating > 3 ? happy : rating === 3 ? fair : unhappy)

/** A review's position among the product's, with its rating and date. */
export type Place = { place: number; rating: number; written: Date }

/**
 * Three stars recommend the product only at even places: rating 3 gives true at place 0 and false
 * at place 1.
 */
export const recommends = (rating: number, place: number) => rating > 3 || (rating === 3 && place % 2 === 0)

/** A review in the format of the reviews service, before any votes. */
export function writeReview(product: Product, { place, rating, written }: Place, origin: string) {
  // Needs a numeric id. With NaN as the index, each sentence would fall back to an empty string.
  const seed = Number(product.id)
  // Seeds stay distinct between products with consecutive ids while places are below 31: id 1 at
  // place 31 and id 2 at place 0 both give 62.
  const chance = random(seed * 31 + place)
  const { titles, openings, endings } = wordsFor(rating)
  const [good, bad] = details[topicOf(product)]
  // Gives neighbouring reviews different sentences.
  const next = (sentences: string[]) => sentences[(seed + place) % sentences.length] ?? ''
  // Three stars still get a good detail between fair sentences. The extra praise can repeat the
  // detail already chosen, so the text goes through a Set, and the filter drops the empty entry
  // left when there is none.
  const text = [
    next(openings),
    next(rating > 2 ? good : bad),
    rating > 3 && chance.chance(0.3) ? chance.pick(good) : '',
    next(endings),
  ]
  const colour = chance.pick(product.variations).colour
  const hasPhoto = rating > 3 && chance.chance(0.15)
  // Takes the fourth picture. A product with fewer leaves this undefined, and the review then has
  // no photo whatever was drawn.
  const [, , , photo] = picturesOf(product, colour, origin)
  return {
    Id: `${product.id}-r${place + 1}`,
    ProductId: product.id,
    Rating: rating,
    Title: next(titles),
    ReviewText: [...new Set(text)].filter(Boolean).join(' '),
    UserNickname: next(nicknames),
    SubmissionTime: written.toISOString(),
    IsRecommended: recommends(rating, place),
    BadgesOrder: chance.chance(0.7) ? ['VerifiedPurchaser'] : [],
    ...(chance.chance(0.06)
      ? { IsSyndicated: true, SyndicationSource: { Name: `${product.maker} Oficial` } }
      : { IsSyndicated: false }),
    Photos: hasPhoto && photo ? [photoRecord(`${product.id}-p${place + 1}`, photo.large)] : [],
    TotalPositiveFeedbackCount: chance.pick([0, 0, 1, 2, 3, 5, 8, 14]),
    TotalNegativeFeedbackCount: chance.pick([0, 0, 0, 0, 1, 2]),
    ContextDataValues: impressionsOf(product, place),
  }
}

export const photoRecord = (id: string, address: string) => ({
  Id: id,
  Sizes: { thumbnail: { Id: 'thumbnail', Url: address }, normal: { Id: 'normal', Url: address } },
})

/** Impressions of make-up that reviewers can tick, beside their text. */
const impressions = [
  'highPigmentation',
  'sameAsPhoto',
  'longWear',
  'doesntSmudge',
  'easyApply',
  'creamyTexture',
]

export function impressionsOf({ kind }: Product, place: number) {
  // The pattern repeats every five places. Place 0 gives 0, 3, 1, 4, 2, 0 for the six impressions,
  // so the first, third and sixth are ticked.
  const isTicked = (index: number) => (place * 7 + index * 3) % 5 < 2
  if (kind.id !== 'maquiagem') return []
  return impressions.filter((_key, index) => isTicked(index)).map((Id) => ({ Id, Value: 'true' }))
}
