import type { MakeupReviews } from '../config/makeup'
import type { ReviewStatistics } from '../store/entities/reviewRecord'
import type { Breadcrumb } from '../product/categories'

/** The percentage of customers who recommend the product; 0 while nobody does. */
export function recommendedShare({ RecommendedCount = 0, NotRecommendedCount = 0 }: ReviewStatistics) {
  return RecommendedCount && Math.round((100 * RecommendedCount) / (RecommendedCount + NotRecommendedCount))
}

/** How often each number of stars was given, five stars first, with its share in percent. */
export function starRows({ TotalReviewCount = 0, RatingDistribution = [] }: ReviewStatistics) {
  return [5, 4, 3, 2, 1].map((stars) => {
    const count = RatingDistribution.find(({ RatingValue }) => RatingValue === stars)?.Count ?? 0
    return { stars, count, percent: count && (100 * count) / TotalReviewCount }
  })
}

/** The attributes that can be selected for products in these categories, in the categories' order. */
export const attributesOf = ({ clusters, characteristics }: MakeupReviews, breadcrumb: Breadcrumb = []) =>
  breadcrumb
    .flatMap(({ id = '' }) => (Object.hasOwn(clusters, id) ? (clusters[id] ?? []) : []))
    .flatMap((key) => characteristics[key] ?? [])

/** How often each attribute was selected. If none was, all that can be selected, with a count of 0. */
export function attributeCounts(
  { ContextDataDistribution = [] }: ReviewStatistics,
  makeup: MakeupReviews,
  breadcrumb?: Breadcrumb,
) {
  const counted = ContextDataDistribution.flatMap(({ Id, Values = [] }) => {
    const name = makeup.characteristics[Id]?.name
    const ticked = Values.find(({ Value }) => Value === 'true')
    return name && ticked ? [{ key: Id, name, count: ticked.Count ?? 0 }] : []
  })
  return counted.length
    ? counted
    : attributesOf(makeup, breadcrumb).map((attribute) => ({ ...attribute, count: 0 }))
}
