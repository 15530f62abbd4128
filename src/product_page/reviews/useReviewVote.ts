import type { Review } from '../store/entities/reviewRecord'
import { postFeedback } from '../opinions/postFeedback'
import { useVote } from '../opinions/useVote'

const votes = { like: 'Positive', dislike: 'Negative' } as const

/** The votes on whether a review is helpful. */
export function useReviewVote(productId: string, review: Review) {
  const { Id: id, TotalPositiveFeedbackCount: likes, TotalNegativeFeedbackCount: dislikes } = review
  return useVote({ id, record: review, likes, dislikes }, 'reportAbuse', (vote) =>
    postFeedback({ contentId: id, productId, vote: votes[vote] }),
  )
}
