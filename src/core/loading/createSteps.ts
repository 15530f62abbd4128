/** A change that someone asks for with a press. */
export type Step<Answer> = {
  /**
   * What the step sets, such as "quantity of line 1". It replaces an unfinished step that sets the same thing. Steps
   * without this only keep their order.
   */
  decides?: string
  /**
   * The value that it sets, such as 3: always absolute, never a difference, so that a retry is idempotent. The same
   * value again, while the step is under way, counts as a double press.
   */
  as?: unknown
  send: () => Promise<Answer>
  /** Stores the answer, before the next step is sent. */
  keep?: (answer: Answer) => void
  /** Whether to retry after this many failures. */
  mayRetry?: (failures: number, failure: unknown) => boolean
}

type Taken = { decides?: string; as?: string; isOver: boolean; isCancelled: boolean; wake: () => void }

/**
 * A queue of requests that change something, such as a cart. They are sent one at a time, in the order of the presses,
 * and a retry keeps its place. Changes that needn't wait for each other have queues of their own.
 */
export function createSteps() {
  let underWay: Taken[] = []
  let last: Promise<unknown> = Promise.resolve()

  /**
   * Queues a step, which is sent after this call has returned. A double press gives undefined; a step that a newer one
   * replaced gives a promise of undefined.
   */
  function take<Answer>(asked: Step<Answer>): Promise<Answer | undefined> | undefined {
    const { decides, as } = asked
    const step: Taken = {
      decides,
      as: JSON.stringify(as),
      isOver: false,
      isCancelled: false,
      wake: () => undefined,
    }
    const former = underWay.findLast((one) => decides !== undefined && one.decides === decides)
    if (former) {
      if (former.as === step.as) return undefined
      end(former)
    }
    underWay.push(step)
    const outcome = last
      .then(() => attempt(step, asked))
      .finally(() => (underWay = underWay.filter((one) => one !== step)))
    last = outcome.catch(() => undefined)
    return outcome
  }

  /** For when the customer has changed: sends nothing more, and ignores the answers to what was sent. */
  function cancel() {
    for (const step of underWay) {
      step.isCancelled = true
      end(step)
    }
    underWay = []
    last = Promise.resolve()
  }
  return { take, cancel }
}

function end(step: Taken) {
  step.isOver = true
  step.wake()
}

/** Sends a step, with its retries, until it is answered, given up or replaced. */
async function attempt<Answer>(step: Taken, { send, keep, mayRetry }: Step<Answer>) {
  for (let failures = 0; !step.isOver; failures++) {
    try {
      const answer = await send()
      if (!step.isCancelled) keep?.(answer)
      return answer
    } catch (failure) {
      if (step.isOver) break
      if (!mayRetry?.(failures, failure)) throw failure
      await new Promise<void>((resolve) => {
        step.wake = resolve
        setTimeout(resolve, 1000 * 2 ** failures)
      })
    }
  }
  return undefined
}
