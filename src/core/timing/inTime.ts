/**
 * The promise's result, or the fallback once the time limit is over: for extras that mustn't hold up what customers
 * asked for.
 */
export function inTime<Value>(promise: Promise<Value>, fallback: Value, limit = 2000) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<Value>((resolve) => (timer = setTimeout(() => resolve(fallback), limit)))
  return Promise.race([promise, late]).finally(() => clearTimeout(timer))
}
