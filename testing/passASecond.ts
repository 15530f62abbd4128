let now = performance.now()

/**
 * Stops the clock that tells a double press from two separate presses. So presses that follow each other in a test
 * count as simultaneous, however busy the machine is.
 */
export function stopClock() {
  performance.now = () => now
}

/** Moves that clock on by a second, so that the next press counts. */
export function passASecond() {
  now += 1001
}
