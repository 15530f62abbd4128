import { createSteps, type Step } from '../../core/loading'

let steps: ReturnType<typeof createSteps> | undefined
let era = 0

/**
 * Asks the session something in its turn, so that each request knows the answer to the one before it. What was asked
 * for a customer who has left since has no answer.
 */
export function takeTurn<Answer>(step: Step<Answer>) {
  async function send() {
    const began = era
    const answer = await step.send()
    if (began !== era) throw new Error('Sessão de outro cliente')
    return answer
  }
  return (steps ??= createSteps()).take({ ...step, send })
}

/** Counts the customers: what was asked for a former one is nobody's business any more. */
export const customerEra = () => era
export function beginCustomerEra() {
  era++
  steps?.cancel()
}
