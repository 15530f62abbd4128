import { useState } from 'react'

/** Settles when the basket has answered; undefined if there is nothing to wait for. */
export type Step = Promise<unknown> | void

/** Whether any of the customer's changes is under way, and a function to track one more. */
export function useSteps() {
  const [underWay, setUnderWay] = useState(0)
  async function follow(step: Step) {
    if (!step) return
    setUnderWay((count) => count + 1)
    await step
    setUnderWay((count) => count - 1)
  }
  return [underWay > 0, follow] as const
}
