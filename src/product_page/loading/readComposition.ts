/*
 * Turns unchecked answers about page composition and site position into typed records. Small field
 * readers are combined into larger ones, and both exported answer readers use the same breadcrumb
 * reader.
 */
import { fieldsOf, listOf, mapOf, readNumber, readText, readTexts, recordOf } from '../../core/answers'
import type { Breadcrumb } from '../product/categories'
import type { PlacedComponent, QuarnelAnswer, RecommendedProduct } from '../store/composition'
import type { VelkorAnswer } from '../store/entities/velkor'

const place = { id: readText, name: readText, url: readText }
/**
 * Shared by the routing part of readComposition and by readPlaceOnSite, so a changed field here
 * alters both answers.
 */
const breadcrumb = listOf<Breadcrumb[number]>(place)

/** A product as shelves show it. */
export const readRecommended = fieldsOf<RecommendedProduct>({
  id: readText,
  name: readText,
  skuId: readText,
  sellerId: readText,
  price: readNumber,
  condition: readText,
  offerPrice: readText,
  installment: readText,
  stampDiscount: readNumber,
  ratingAverage: readNumber,
  ratingQuantity: readNumber,
  tags: readTexts,
  attributes: listOf<object>({}),
})

/**
 * The 'id' argument names the field a listed product must have; an entry without it is left out.
 * The other two texts may be missing.
 */
const placed = fieldsOf<PlacedComponent>({
  type: readText,
  title: readText,
  products: listOf<NonNullable<PlacedComponent['products']>[number]>(
    { id: readText, trackingUrl: readText, queryString: readText },
    'id',
  ),
})

/** What is published on a page. */
export const readComposition = fieldsOf<QuarnelAnswer>({
  components: mapOf(placed),
  products: mapOf(readRecommended),
  routing: recordOf<{ breadcrumb?: Breadcrumb }>({ breadcrumb }),
})

/** The product's place on the site. */
export const readPlaceOnSite = fieldsOf<VelkorAnswer>({ breadcrumb, redirectTo: readText })
