let now = performance.now()

/**
 * Stops the clock by which a second tap is told from a later one: however busy the machine is, presses that follow each
 * other in a test come in the same instant.
 */
export function stopClock() {
  performance.now = () => now
}

/** Lets a block take its next press, without waiting for it. */
export function passASecond() {
  now += 1001
}
