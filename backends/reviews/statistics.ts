/*
 * Summarises a product's ratings into counts by star, by recommendation and by ticked impression.
 * The average is copied from the product, because one computed from the ratings could differ
 * slightly through rounding.
 */
import type { Product } from '../catalogue/products'
import { impressionsOf, recommends } from './writeReview'

/**
 * Pairs come in order of first appearance: [5, 5, 1] gives [[5, 2], [1, 1]]. Values that don't
 * occur are left out, not listed with zero.
 */
const countBy = <Key>(keys: Key[]) => {
  const counts = new Map<Key, number>()
  for (const key of keys) counts.set(key, (counts.get(key) ?? 0) + 1)
  return [...counts]
}

/** The statistics of a product's reviews. The average is the same as on its cards. */
export function statisticsOf(product: Product, ratings: number[]) {
  const recommending = ratings.filter(recommends)
  // Impressions are worked out again from each review's place, so ratings must hold one entry for
  // every review, without filtering.
  const ticks = ratings.flatMap((_rating, place) => impressionsOf(product, place).map(({ Id }) => Id))
  return {
    AverageOverallRating: product.rating ?? 0,
    OverallRatingRange: 5,
    TotalReviewCount: ratings.length,
    RatingDistribution: countBy(ratings).map(([RatingValue, Count]) => ({ RatingValue, Count })),
    RecommendedCount: recommending.length,
    NotRecommendedCount: ratings.length - recommending.length,
    ContextDataDistribution: countBy(ticks).map(([Id, Count]) => ({
      Id,
      Values: [{ Value: 'true', Count }],
    })),
  }
}
