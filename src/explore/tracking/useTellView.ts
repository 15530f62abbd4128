import { useEffect, useEffectEvent } from 'react'
import { logEvent } from '../../core/tracking'

/** Tells once that something shows. */
export function useTellView(event: string, more?: Record<string, unknown>) {
  const tell = useEffectEvent(() => logEvent(event, more))
  useEffect(() => tell(), [])
}
