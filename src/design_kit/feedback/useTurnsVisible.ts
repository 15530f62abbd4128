import { useEffect, useEffectEvent, useRef } from 'react'

/** Acts each time `visible` turns from false to true, but not for what is visible from the start. */
export function useTurnsVisible(visible: boolean, act: () => void) {
  const before = useRef(visible)
  const onVisible = useEffectEvent(act)
  useEffect(() => {
    if (visible && !before.current) onVisible()
    before.current = visible
  }, [visible])
}
