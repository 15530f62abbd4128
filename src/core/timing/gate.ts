/**
 * A gate that lets one call through and drops those that follow within the time. Told to wait for quiet, it counts the
 * time anew from each call that it drops.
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
