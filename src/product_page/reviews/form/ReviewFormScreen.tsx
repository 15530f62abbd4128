import { useEffect, useLayoutEffect } from 'react'
import { Wrapper } from '../../../design_kit'
import { isMakeup } from '../../product/categories'
import { fetchVelkor } from '../../loading/fetchVelkor'
import { whateverComes } from '../../store/calls/ask'
import type { RouteParams } from '../../store/navigation'
import { useConfiguration } from '../../store/pageHooks'
import { postReviewReset } from '../../store/page/reviewForm'
import { useBreadcrumb } from '../../store/productHooks'
import { usePageDispatch, usePageState } from '../../store/usePageState'
import { fetchReviewPage } from './fetchReviewPage'
import { DefaultReviewForm } from './DefaultReviewForm'
import { ImageReviewForm } from './ImageReviewForm'
import { ReviewThanks } from './ReviewThanks'

/** The screen on which customers write a review. Links may open it directly. */
export function ReviewFormScreen({ params }: { params: RouteParams }) {
  const productId = params.query?.productId ?? params.id ?? ''
  const dispatch = usePageDispatch()
  const configuration = useConfiguration()
  const breadcrumb = useBreadcrumb(productId)
  const isSent = usePageState(({ reviewForm }) => Boolean(reviewForm.data.SubmissionId))
  // A layout effect, so that the thanks for an earlier review never flash up.
  useLayoutEffect(() => void dispatch(postReviewReset()), [dispatch])
  useEffect(() => {
    void dispatch(fetchVelkor(productId))
    void whateverComes(dispatch(fetchReviewPage({ id: productId })))
  }, [dispatch, productId])
  const Form = isMakeup(configuration, breadcrumb) ? ImageReviewForm : DefaultReviewForm
  return <Wrapper>{isSent ? <ReviewThanks /> : <Form productId={productId} />}</Wrapper>
}
