/** What a promise gives, or the fallback once customers would wait too long for something that they didn't ask for. */
export function inTime<Value>(promise: Promise<Value>, fallback: Value, limit = 2000) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<Value>((resolve) => (timer = setTimeout(() => resolve(fallback), limit)))
  return Promise.race([promise, late]).finally(() => clearTimeout(timer))
}
