/** A change that someone asks for with a press. */
export type Step<Answer> = {
  /** What it decides, as "quantity of line 1". A newer step that decides the same takes its place. None but keeps order. */
  decides?: string
  /** How, as 3; never by how much. The same again while it is on its way is a second press. */
  as?: unknown
  send: () => Promise<Answer>
  /** Whether it is worth another try after so many failures. */
  mayRetry?: (failures: number, failure: Error) => boolean
}

type Taken = { decides?: string; as?: string; isReplaced: boolean; replace: () => void }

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
    const step: Taken = { decides, as: JSON.stringify(as), isReplaced: false, replace: () => undefined }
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

  async function attempt<Answer>(step: Taken, { send, mayRetry }: Step<Answer>) {
    for (let failures = 0; !step.isReplaced; failures++) {
      try {
        return await send()
      } catch (failure) {
        if (step.isReplaced) break
        if (!mayRetry?.(failures, failure as Error)) throw failure
        await new Promise<void>((resolve) => {
          step.replace = resolve
          setTimeout(resolve, 1000 * 2 ** failures)
        })
      }
    }
    return undefined
  }

  return {
    take,
    /** Sends nothing any more of what was taken: it was for a customer who has left. */
    cancel() {
      underWay.forEach(end)
      underWay = []
      last = Promise.resolve()
    },
  }
}

function end(step: Taken) {
  step.isReplaced = true
  step.replace()
}
