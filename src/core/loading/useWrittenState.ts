import { useRef, useState, type SetStateAction } from 'react'

/**
 * State whose new value can be read as soon as it is set, before the next render: a load that follows at once starts
 * from it.
 */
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
