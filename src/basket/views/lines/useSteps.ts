import { useState } from 'react'

/** Ends when the basket has answered; nothing where there is nothing to wait for. */
export type Step = Promise<unknown> | void

/** Whether anything that the customer did is still on its way, and the function that follows it. */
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
