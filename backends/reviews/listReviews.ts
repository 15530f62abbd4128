/*
 * Builds pages of reviews for a product on request instead of storing them. The product's count
 * and average give a list of places, each with a rating and a date, and writeReview turns a place
 * into a full review. Sorting and the photo filter work on places, the page is cut out afterwards,
 * and the customers' votes are added last. This relies on a place giving the same review each
 * time, since votes are attached by review Id.
 */
import { findProduct, type Product } from '../catalogue/products'
import { random } from '../catalogue/random'
import { countVotes } from '../votes'
import type { World } from '../world'
import { ratingsOf } from './ratings'
import { statisticsOf } from './statistics'
import { writeReview, type Place } from './writeReview'

const day = 24
/** The hours over which a product's reviews are spread. */
const age = 700 * day

/**
 * Newest first has no entry, since places are already made in that order. An unlisted sort value
 * falls back to it too.
 */
const orders: Record<string, (one: Place, other: Place) => number> = {
  'SubmissionTime:asc': (one, other) => other.place - one.place,
  'Rating:desc': (one, other) => other.rating - one.rating,
  'Rating:asc': (one, other) => one.rating - other.rating,
}

/** A product's ratings with their dates, newest first. */
function placesOf({ id, reviews, rating = 0 }: Product, world: World) {
  return ratingsOf(reviews, rating, random(Number(id))).map((grade, place): Place => {
    // Spreads the dates evenly, starting one day back. With 4 reviews the step is 16800 / 4 = 4200
    // hours, so they lie 24, 4224, 8424 and 12624 hours in the past.
    const written = world.past(day + (place * age) / reviews)
    return { place, rating: grade, written }
  })
}

type Wanted = { filter?: string; sort?: string; offset?: string; limit?: string; withPhotos?: boolean }

/** One page of a product's reviews, with statistics of all of them. */
export function listReviews(wanted: Wanted, world: World, origin: string) {
  const { filter = '', sort = '', offset = '0', limit = '5', withPhotos = false } = wanted
  const product = findProduct(filter.replace('ProductId:', ''))
  const [start, size] = [Number(offset), Number(limit)]
  // An unknown product gives an empty page instead of an error.
  if (!product) return { Results: [], Offset: start, Limit: size, TotalResults: 0, Includes: {} }

  const newest = placesOf(product, world)
  const order = orders[sort]
  // toSorted leaves newest as it is and keeps ties in their order, so reviews with equal ratings
  // stay newest first.
  const sorted = order ? newest.toSorted(order) : newest
  const found = withPhotos
    ? sorted.filter((place) => writeReview(product, place, origin).Photos.length > 0)
    : sorted
  // Taken from newest, not from found, so the statistics cover all reviews even when only those
  // with photos are listed.
  const ratings = newest.map(({ rating }) => rating)
  // Offset 5 with limit 5 returns the sixth to tenth entries, and an offset past the end returns
  // none. TotalResults counts the reviews after the photo filter.
  return {
    Results: found
      .slice(start, start + size)
      .map((place) => withVotes(writeReview(product, place, origin), world)),
    Offset: start,
    Limit: size,
    TotalResults: found.length,
    Includes: {
      ProductsOrder: [product.id],
      Products: { [product.id]: { Id: product.id, ReviewStatistics: statisticsOf(product, ratings) } },
    },
  }
}

function withVotes(review: ReturnType<typeof writeReview>, world: World) {
  const { up, down } = countVotes(world, review.Id)
  return {
    ...review,
    TotalPositiveFeedbackCount: review.TotalPositiveFeedbackCount + up,
    TotalNegativeFeedbackCount: review.TotalNegativeFeedbackCount + down,
  }
}
