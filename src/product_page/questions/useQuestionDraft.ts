import { useState } from 'react'
import { readFingerprint } from '../opinions/fingerprint'
import { usePageDispatch } from '../store/usePageState'
import { useAsCustomer } from '../customer/useAsCustomer'
import { postQuestion } from './questions'

export type QuestionDraft = ReturnType<typeof useQuestionDraft>

/** A question as the customer writes it. It stays, also while its form is closed, until it was sent. */
export function useQuestionDraft(onSent: () => void) {
  const dispatch = usePageDispatch()
  const [question, setQuestion] = useState('')
  const [terms, setTerms] = useState<'open' | 'accepted' | 'missed'>('open')
  const { isBusy, act } = useAsCustomer('question')

  function send() {
    if (terms !== 'accepted') return setTerms('missed')
    void act(async () => {
      const fingerprint = await readFingerprint()
      if (!(await dispatch(postQuestion({ questionSummary: question, fingerprint })))) return
      setQuestion('')
      setTerms('open')
      onSent()
    })
  }
  const toggleTerms = () => setTerms(terms === 'accepted' ? 'open' : 'accepted')
  return { question, setQuestion, terms, toggleTerms, isBusy, send }
}
