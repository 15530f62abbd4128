import { useRef } from 'react'

/** Tells an outdated answer: `const isNewest = begin()` says, once it is there, whether nothing was begun since. */
export function useNewest() {
  const runs = useRef(0)
  return function begin() {
    const run = ++runs.current
    return () => run === runs.current
  }
}
