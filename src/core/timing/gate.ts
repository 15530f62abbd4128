/** A gate that lets one call through and drops those that follow within the time. */
export function gate(milliseconds = 1000) {
  let opensAt = 0
  return () => {
    const now = performance.now()
    if (now < opensAt) return false
    opensAt = now + milliseconds
    return true
  }
}
