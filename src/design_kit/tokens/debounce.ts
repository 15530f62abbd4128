/** Runs a function once its calls have paused for `wait` milliseconds, with what the last one gave. */
export function debounce<Arguments extends unknown[]>(run: (...given: Arguments) => void, wait: number) {
  let waiting: ReturnType<typeof setTimeout> | undefined
  return (...given: Arguments) => {
    clearTimeout(waiting)
    waiting = setTimeout(() => run(...given), wait)
  }
}
