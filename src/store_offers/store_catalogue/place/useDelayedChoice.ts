import { useEffect, useRef, useState } from 'react'

/**
 * What is chosen in a list, by its text. The pressed card shows as chosen for a moment before that counts; meanwhile
 * another press takes its place, and leaving takes it back.
 */
export function useDelayedChoice(initial?: string) {
  const [chosen, setChosen] = useState(initial)
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** For a press that leads elsewhere in that moment. */
  const drop = () => clearTimeout(waiting.current)
  useEffect(() => () => clearTimeout(waiting.current), [])
  function choose(text: string | undefined, act: () => void) {
    setChosen(text)
    drop()
    waiting.current = setTimeout(act, 500)
  }
  return { chosen, choose, drop }
}
