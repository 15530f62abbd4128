import { useState } from 'react'

/**
 * Which of several dialogs is open, if any. A slow action that was started in a dialog closes only that one, and none
 * opened since.
 */
export function useDialog<Name>() {
  const [opening, setOpening] = useState<{ name: Name }>()
  return {
    open: opening?.name,
    show: (name: Name) => setOpening({ name }),
    hide: () => setOpening((current) => (current === opening ? undefined : current)),
  }
}
