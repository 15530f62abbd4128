import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useIsUncovered } from '../shell'
import { userIsLogged } from './customer'
import { hasCustomer } from './hasCustomer'

/**
 * Asks a visitor to log in, once, as soon as nothing covers the component's screen. The shell may answer late, so
 * `onDecline` waits until the screen is in front again, and isn't called if another login has succeeded meanwhile.
 */
export function useLoginAtOnce(onDecline?: () => void) {
  const isInFront = useIsUncovered()
  const wasAsked = useRef(false)
  const [isDeclined, setIsDeclined] = useState(false)
  const decline = useEffectEvent(() => onDecline?.())
  useEffect(() => {
    if (!isInFront || wasAsked.current) return
    wasAsked.current = true
    void hasCustomer().then((isHere) => setIsDeclined(!isHere))
  }, [isInFront])
  useEffect(() => {
    if (!isInFront || !isDeclined) return
    let isCovered = false
    // The shell may not have told of the other login yet.
    void userIsLogged()
      .catch(() => false)
      .then((isHere) => isHere || isCovered || decline())
    return () => {
      isCovered = true
    }
  }, [isInFront, isDeclined])
}
