import { useEffect, useEffectEvent, useRef } from 'react'
import { useIsUncovered } from '../shell'
import { hasCustomer } from './hasCustomer'

/** Asks a visitor to log in, once, as soon as nothing covers the component's screen. */
export function useLoginAtOnce(onDecline?: () => void) {
  const isInFront = useIsUncovered()
  const wasAsked = useRef(false)
  const ask = useEffectEvent(async () => (await hasCustomer()) || onDecline?.())
  useEffect(() => {
    if (!isInFront || wasAsked.current) return
    wasAsked.current = true
    void ask()
  }, [isInFront])
}
