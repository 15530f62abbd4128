import { useRef, useState, type SetStateAction } from 'react'

/** State that can be read as soon as it was written: a load that follows at once goes on from there, drawn or not. */
export function useWrittenState<State>(initial: State) {
  const [drawn, draw] = useState(initial)
  const written = useRef(initial)
  const [{ write, read }] = useState(() => ({
    read: () => written.current,
    write: (change: SetStateAction<State>) => {
      written.current =
        typeof change === 'function' ? (change as (now: State) => State)(written.current) : change
      draw(written.current)
    },
  }))
  return [drawn, write, read] as const
}
