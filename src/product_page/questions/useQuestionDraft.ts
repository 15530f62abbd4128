import { useState } from 'react'
import { readFingerprint } from '../opinions/fingerprint'
import { useAsCustomer } from '../customer/useAsCustomer'
import { postQuestion } from './questions'

export type QuestionDraft = ReturnType<typeof useQuestionDraft>

/** The draft of a question. It is kept until it has been sent, even while the form is closed. */
export function useQuestionDraft(onSent: () => void) {
  const [question, setQuestion] = useState('')
  const [terms, setTerms] = useState<'open' | 'accepted' | 'missed'>('open')
  const { isBusy, act } = useAsCustomer('question')

  function send() {
    if (terms !== 'accepted') return setTerms('missed')
    void act(async ({ dispatch }) => {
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
