import { useState } from 'react'

/** One of several dialogs, or none. What closes it closes the opening that it was begun in, and no later one. */
export function useDialog<Name>() {
  const [opening, setOpening] = useState<{ name: Name }>()
  return {
    open: opening?.name,
    show: (name: Name) => setOpening({ name }),
    hide: () => setOpening((current) => (current === opening ? undefined : current)),
  }
}
