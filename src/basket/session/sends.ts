let sent = 0
let era = 0
/** The latest send whose answer each screen shows. */
const shown = new Map<string, number>()

/** Requests of the session are numbered as they go out. */
export const nextSend = () => ++sent

/** Counts the customers: what was sent for a former one is nobody's business any more. */
export const customerEra = () => era
export function beginCustomerEra() {
  era++
  shown.clear()
}

/** Whether an answer may show: never in the place of one to a later send. */
export function mayShow(screen: string, send: number) {
  if (send < (shown.get(screen) ?? 0)) return false
  shown.set(screen, send)
  return true
}
