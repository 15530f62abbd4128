/**
 * A throttle: the returned function answers true to one call, then false to those that follow within the time. With
 * `waitsForQuiet` each call that is dropped restarts the time, as a debounce does.
 */
export function gate(milliseconds = 1000, { waitsForQuiet = false } = {}) {
  let opensAt = 0
  return () => {
    const now = performance.now()
    const isOpen = now >= opensAt
    if (isOpen || waitsForQuiet) opensAt = now + milliseconds
    return isOpen
  }
}
