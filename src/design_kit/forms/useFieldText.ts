import { useEffect, useEffectEvent, useState } from 'react'
import { autoComplete } from './autoComplete'
import { LOGIN_EMAIL_SETTINGS } from './emailSettings'
import { formatMask } from './formatMask'

/** The text of a field: its own copy, which a changed `value` replaces, and what completes it to an e-mail address. */
export function useFieldText({ value, maskInput, email, ...owner }: FieldTextOptions) {
  const masked = (next: string | undefined) => (maskInput ? formatMask(next ?? '', maskInput) : (next ?? ''))
  const [given, setGiven] = useState(value)
  const [text, setText] = useState(masked(value))
  if (value !== given) {
    setGiven(value)
    setText(masked(value))
  }
  const completion = email ? autoComplete(text, LOGIN_EMAIL_SETTINGS.emailProviders, '@') : ''

  // The owner has to render with a completed address before it is told of the submission.
  const [submissions, setSubmissions] = useState(0)
  const tellSubmission = useEffectEvent(() => owner.onSubmitEditing?.())
  useEffect(() => {
    if (submissions) tellSubmission()
  }, [submissions])

  function change(next: string) {
    owner.onChange?.(next)
    setText(masked(next))
    owner.onChangeText?.(next)
  }
  const complete = () => completion && change(text + completion)
  return {
    text,
    completion,
    complete,
    clear: () => change(''),
    /** Each edit is reported twice: as the text before it, then as the text typed. */
    type: (next: string) => {
      owner.onChange?.(text)
      change(next)
    },
    submit: () => {
      complete()
      setSubmissions(submissions + 1)
    },
  }
}
type FieldTextOptions = {
  value?: string
  maskInput?: string
  email: boolean
  onChange?: (text: string) => void
  onChangeText?: (text: string) => void
  onSubmitEditing?: () => void
}
