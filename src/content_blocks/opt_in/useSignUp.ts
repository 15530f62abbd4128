/*
 * Holds both addresses and a phase that goes from 'open' through 'sending' to 'sent'. A rejection
 * from signUp is logged and told to the user, and the phase returns to 'open' with the fields
 * untouched, ready to be sent again.
 */
import { useState } from 'react'
import { tellRefusedStep } from '../../brand_views'
import { logFailure } from '../../core/failures'
import { isValidEmail } from '../../core/formats'
import { useWrittenState } from '../../core/loading'
import { showAlert } from '../../platform/alert'
import { signUp } from './signUp'

/** What the form holds, and how far it has come. A failed sign-up says so, and gives the form back as it was. */
export function useSignUp(brandName: string, component: Partial<Record<string, string>>) {
  const [email, setEmail] = useState('')
  const [friend, setFriend] = useState('')
  const [phase, setPhase, readPhase] = useWrittenState<'open' | 'sending' | 'sent'>('open')

  async function submit() {
    // Two quick presses can share a render in which `phase` is still 'open', so the current value
    // is read instead.
    if (readPhase() !== 'open') return
    // The friend may be left empty, but an address given there must be valid too.
    if (!isValidEmail(email) || (friend && !isValidEmail(friend)))
      return showAlert('E-mail inválido', 'Por favor, forneça um email válido')
    setPhase('sending')
    try {
      await signUp(brandName, component, email, friend)
      setPhase('sent')
    } catch (failure) {
      logFailure('CR handleError', failure)
      tellRefusedStep()
      setPhase('open')
    }
  }
  return { phase, email, friend, setEmail, setFriend, submit: () => void submit() }
}
export type SignUp = ReturnType<typeof useSignUp>
