import { useState } from 'react'

/** Whether a dialog has ever been visible; one that hasn't needs no drawing. */
export function useOpened(visible: boolean) {
  const [opened, setOpened] = useState(visible)
  if (visible && !opened) setOpened(true)
  return opened
}
