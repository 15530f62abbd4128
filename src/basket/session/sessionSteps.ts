import { createSteps } from '../../core/loading'

let steps: ReturnType<typeof createSteps> | undefined
let era = 0

/** All that the session is asked goes out in order, so that each request knows the answer to the one before it. */
export const sessionSteps = () => (steps ??= createSteps())

/** Counts the customers: what was asked for a former one is nobody's business any more. */
export const customerEra = () => era
export function beginCustomerEra() {
  era++
  steps?.cancel()
}
