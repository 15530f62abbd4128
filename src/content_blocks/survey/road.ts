/** What the survey shows, one after the other. */
export type Slide = 'score' | 'question' | 'review' | 'message'

type Switches = {
  /** Customers who like the app are asked to review it in the store. */
  asksForReview: boolean
  /** The store's own rating opens as soon as such a score is given. */
  ratesAtOnce: boolean
}

/**
 * The slides that a score leads to. A score that completes the survey is recorded at once; otherwise an answer on the
 * next slide completes it.
 */
export function roadOf(score: number, { asksForReview, ratesAtOnce }: Switches) {
  const isFan = score >= 9
  const slides: Slide[] =
    score <= 6
      ? ['score', 'question', 'message']
      : isFan && asksForReview
        ? ['score', 'review', 'message']
        : ['score', 'message']
  const opensRating = isFan && ratesAtOnce
  return { slides, opensRating, isComplete: slides.length === 2 || opensRating }
}
