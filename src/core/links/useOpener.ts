import { useState } from 'react'
import type { ExtraParams } from './extraParams'
import type { LinkSettings } from './openNavigationDeeplink'
import { openOnce, type Target } from './openOnce'

export type Open = ReturnType<typeof useOpener>

/** Opens what is pressed in a component, throttled to one press a second. */
export function useOpener(settings?: LinkSettings) {
  const [opener] = useState({})
  return (target: Target | undefined, marks?: ExtraParams, flag?: boolean) =>
    openOnce(opener, target, settings, marks, flag)
}
