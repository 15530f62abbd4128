import { appendPicture, type PickedPicture } from '../../../platform/pickPicture'
import { postFile, postJSON } from '../../requests/requests'
import { accepted, refusalOf } from '../../requests/refusal'
import type { ReviewPhoto } from '../../store/entities/reviewRecord'
import type { PageQuery } from '../../product/visit'
import { ask, wasAnswered } from '../../store/calls/ask'
import { removeImageReview, reviewCall, reviewPhotoCall, type ReviewReply } from '../../store/page/reviewForm'
import type { PageThunk } from '../../store/productState'
import { credentialsOf } from '../../store/session/credentials'

/** Sends the customer's review of a product. The service's answer is stored in `reviewForm`. */
export const postReview =
  (productId: string, review: Readonly<Record<string, unknown>>): PageThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const state = getState()
    const { customerId, token } = credentialsOf(state)
    const body = JSON.stringify({
      ...review,
      customerId,
      customerToken: token,
      ProductId: productId,
      CampaignId: campaignOf(state.location.query),
    })
    async function send() {
      const url = `${state.configuration.endpoints.productReviewsBFF}reviews/`
      const reply = accepted((await postJSON<ReviewReply>(url, body)).body)
      if (!reply.SubmissionId && !reply.FormErrors) throw new Error('No reply')
      return reply
    }
    return wasAnswered(dispatch(ask(reviewCall, productId, send, { describe: refusalOf })))
  }

/** From where the customer came to write the review: an e-mail, the last order, or the product's page. */
function campaignOf({ rmid, campaignId }: PageQuery = {}) {
  if (rmid) return 'Email'
  return campaignId === 'LastOrderApp' ? campaignId : 'ProductPageApp'
}

/** Uploads a photo for the review that is being written. */
export const postImageReview =
  (picture: PickedPicture): PageThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const state = getState()
    const { customerId, token } = credentialsOf(state)
    async function send() {
      const form = new FormData()
      await appendPicture(form, 'photo', picture)
      form.append('customerId', customerId)
      form.append('customerToken', token)
      const url = `${state.configuration.endpoints.productReviewsBFF}review-image/`
      return accepted((await postFile<{ Photo: ReviewPhoto }>(url, undefined, form)).body)
    }
    return wasAnswered(dispatch(ask(reviewPhotoCall, '', send)))
  }

/** Removes a photo. A second tap on the same photo doesn't remove another one. */
export const removePhoto =
  (photo: ReviewPhoto): PageThunk =>
  (dispatch, getState) => {
    const place = getState().reviewForm.photos.indexOf(photo)
    if (place >= 0) dispatch(removeImageReview(place))
  }
