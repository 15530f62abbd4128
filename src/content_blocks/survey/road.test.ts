/*
 * Checks which slides a score leads to, whether the store's rating opens and whether the survey is
 * complete, for scores on either side of the limits 6 and 9.
 */
import { roadOf } from './road'

/**
 * The low and fair cases switch on both options, to show that neither matters below 9.
 */
const review = { asksForReview: true, ratesAtOnce: false }
const rating = { asksForReview: false, ratesAtOnce: true }

test.each([
  ['a low score is asked what to improve', 6, { ...review, ratesAtOnce: true }, 'question', false, false],
  ['a fair one gets its thanks', 7, { ...review, ratesAtOnce: true }, undefined, false, true],
  ['a high one as well', 9, { ...review, asksForReview: false }, undefined, false, true],
  ['or is asked for a review', 9, review, 'review', false, false],
  ['or rates at once', 10, rating, undefined, true, true],
  ['or both', 10, { ...review, ...rating, asksForReview: true }, 'review', true, true],
])('%s', (_case, score, switches, between, opensRating, isComplete) => {
  // A case names only the slide in the middle, if there is one. Three slides are complete only
  // where the rating opens at once.
  const slides = between ? ['score', between, 'message'] : ['score', 'message']
  expect(roadOf(score, switches)).toEqual({ slides, opensRating, isComplete })
})
