import { createSteps, type Step } from '../../core/loading'

let steps: ReturnType<typeof createSteps> | undefined
let era = 0

/**
 * Queues a request to the session, so that each is built from the answer to the one before. Requests for a customer who
 * is no longer logged in get no answer.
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

/** Grows with each change of customer. An answer for an older number belongs to a former customer. */
export const customerEra = () => era
export function beginCustomerEra() {
  era++
  steps?.cancel()
}

/** The screens where customers wait for the answer to an action, once for each action. */
const awaiting: (string | null)[] = []
export const isAwaitedOn = (place: string) => awaiting.includes(place)
export function awaitOn(place: string | null, answer: Promise<unknown>) {
  awaiting.push(place)
  const end = () => void awaiting.splice(awaiting.indexOf(place), 1)
  answer.then(end, end)
}
