import { useEffect, useEffectEvent, useRef } from 'react'

/** Acts each time the flag turns from false to true; a flag that starts out true doesn't count. */
export function useTurnedOn(flag: boolean, act: () => void) {
  const before = useRef(flag)
  const turnedOn = useEffectEvent(act)
  useEffect(() => {
    if (flag && !before.current) turnedOn()
    before.current = flag
  }, [flag])
}
