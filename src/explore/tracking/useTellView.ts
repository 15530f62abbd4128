import { useEffect, useEffectEvent } from 'react'
import { logEvent } from '../../core/tracking'

/** Reports once that something is shown. */
export function useTellView(event: string, more?: Record<string, unknown>) {
  const tell = useEffectEvent(() => logEvent(event, more))
  useEffect(() => tell(), [])
}
