/** A change that someone asks for with a press. */
export type Step<Answer> = {
  /** What it decides, as "quantity of line 1". A newer step that decides the same takes its place. None but keeps order. */
  decides?: string
  /** How, as 3; never by how much. The same again while it is on its way is a second press. */
  as?: unknown
  send: () => Promise<Answer>
  /** Takes the answer over before the next step goes out. */
  keep?: (answer: Answer) => void
  /** Whether it is worth another try after so many failures. */
  mayRetry?: (failures: number, failure: unknown) => boolean
}

type Taken = { decides?: string; as?: string; isOver: boolean; isCancelled: boolean; wake: () => void }

/**
 * Steps that change something, such as a cart. They go out one after the other as they were taken, and one that is
 * tried again keeps its place. What needn't wait for each other has steps of its own.
 */
export function createSteps() {
  let underWay: Taken[] = []
  let last: Promise<unknown> = Promise.resolve()

  /**
   * Takes a step, which goes out after this call at the earliest. There is no outcome of a second press, and an empty
   * one of a step that a newer one replaced before it came through.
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

  /** For a customer who has left: sends nothing more, and keeps no answer to what was sent. */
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

/** Sends a step until it is answered, or over. */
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
