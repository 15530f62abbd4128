import { answer, byName, list, number, record, text } from '../requests/shapes'
import type { QuarnelAnswer, RecommendedProduct } from '../store/composition'
import type { VelkorAnswer } from '../store/entities/velkor'

const places = list(record({ id: text, name: text, url: text }))
const recommended = record(
  {
    id: text,
    name: text,
    skuId: text,
    sellerId: text,
    price: number,
    condition: text,
    offerPrice: text,
    installment: text,
    stampDiscount: number,
    ratingAverage: number,
    ratingQuantity: number,
    tags: list(text),
    attributes: list(record({ id: text, name: text, value: text })),
  },
  'id',
)
const placed = record({
  type: text,
  title: text,
  products: list(record({ id: text, trackingUrl: text, queryString: text }, 'id')),
})

/** What is published on a page. */
export const readComposition = answer<QuarnelAnswer>(
  record({
    components: byName(placed),
    products: byName(recommended),
    routing: record({ breadcrumb: places }),
  }),
)
export const readRecommended = answer<RecommendedProduct>(recommended)

/** The product's place on the site. */
export const readPlaceOnSite = answer<VelkorAnswer>(record({ breadcrumb: places, redirectTo: text }))
