import { postJSON } from '../requests/requests'
import { accepted, refusalOf } from '../requests/refusal'
import { ask, wasAnswered } from '../store/calls/ask'
import { feedbackCall } from '../store/page/feedbackForm'
import type { PageThunk } from '../store/productState'
import { credentialsOf } from '../store/session/credentials'

type Feedback = {
  readonly contentId: string
  readonly contentType?: 'review' | 'answer'
  readonly feedbackType?: 'helpfulness' | 'inappropriate'
  readonly productId?: string
  readonly vote?: 'Positive' | 'Negative'
  readonly responseText?: string
}

/** Sends a vote on a review or an answer, or a report about it. Resolves to whether the back end accepted it. */
export const postFeedback =
  ({
    contentId,
    contentType = 'review',
    feedbackType = 'helpfulness',
    ...more
  }: Feedback): PageThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const state = getState()
    const { customerId, token } = credentialsOf(state)
    const feedback = {
      ContentId: contentId,
      ContentType: contentType,
      FeedbackType: feedbackType,
      customerToken: token,
      customerId,
      productId: more.productId,
      Vote: more.vote,
      ResponseText: more.responseText || undefined,
    }
    async function send() {
      const url = `${state.configuration.endpoints.productReviewsBFF}feedback/`
      return accepted((await postJSON<object>(url, JSON.stringify(feedback))).body)
    }
    return wasAnswered(
      dispatch(ask(feedbackCall, contentId, send, { describe: refusalOf, part: feedbackType })),
    )
  }
