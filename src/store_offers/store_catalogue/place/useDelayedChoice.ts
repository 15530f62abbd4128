import { useEffect, useRef, useState } from 'react'

/**
 * The chosen item of a list, by its text. A pressed card is highlighted for half a second before `act` runs. Another
 * press in that time replaces the first, and leaving the screen cancels it.
 */
export function useDelayedChoice(initial?: string) {
  const [chosen, setChosen] = useState(initial)
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** Cancels a choice that is still waiting, for a press that opens something else. */
  const drop = () => clearTimeout(waiting.current)
  useEffect(() => () => clearTimeout(waiting.current), [])
  function choose(text: string | undefined, act: () => void) {
    setChosen(text)
    drop()
    waiting.current = setTimeout(act, 500)
  }
  return { chosen, choose, drop }
}
