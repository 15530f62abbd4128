import { useEffect, useRef } from 'react'
import { useIsUncovered } from '../shell'
import { hasCustomer } from './hasCustomer'

/** Asks a visitor to log in, once, as soon as nothing covers the component's screen. */
export function useLoginAtOnce(isDue = true) {
  const isInFront = useIsUncovered()
  const wasAsked = useRef(!isDue)
  useEffect(() => {
    if (!isInFront || wasAsked.current) return
    wasAsked.current = true
    void hasCustomer()
  }, [isInFront])
}
