import { useState } from 'react'
import { readFingerprint } from '../../opinions/fingerprint'
import { useAsCustomer } from '../../customer/useAsCustomer'
import { usePageState } from '../../store/usePageState'
import { postReview } from './postReview'
import { failureText, lengthHint } from './reviewFormTexts'

/** The fields of the form. All of them are sent. */
type ReviewFields = {
  readonly Rating?: string | number
  readonly IsRecommended?: boolean
  readonly Title?: string
  readonly ReviewText: string
  readonly isValidReviewLength: boolean
  readonly formHandledOnce: boolean
}
const untouched: ReviewFields = { ReviewText: '', isValidReviewLength: true, formHandledOnce: false }

/** The state of a review form, with its errors and the function to send it. */
export function useReviewForm(productId: string, minLength: number) {
  const { data, error } = usePageState(({ reviewForm }) => reviewForm)
  const [fields, setFields] = useState(untouched)
  const { isBusy, act } = useAsCustomer('review')
  const change = (more: Partial<ReviewFields>) => setFields((before) => ({ ...before, ...more }))

  /** Sends the review if its text is long enough. `more` adds data to the form's fields. */
  function submit(more: object = {}) {
    const checked = { isValidReviewLength: fields.ReviewText.length >= minLength, formHandledOnce: true }
    change(checked)
    if (!checked.isValidReviewLength) return
    void act(async ({ dispatch }) => {
      const review = { ...fields, ...checked, ...more, fingerprint: await readFingerprint() }
      await dispatch(postReview(productId, review))
    })
  }
  const refused = data.FormErrors?.FieldErrors ?? {}
  return {
    fields,
    change,
    submit,
    isBusy,
    minLength,
    hint: lengthHint(fields, minLength),
    failure: failureText(refused, error),
    /** The variant and hint of a field that the service may have rejected. */
    faultOf: (name: 'rating' | 'isrecommended' | 'title') => {
      const fault = refused[name]
      return { variant: fault ? ('error' as const) : ('default' as const), hint: fault?.Message }
    },
  }
}
export type ReviewForm = ReturnType<typeof useReviewForm>
