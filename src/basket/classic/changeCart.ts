import { describeFailure, logFailure } from '../../core/failures'
import { createSteps, type Step } from '../../core/loading'
import { onCustomerChange } from '../../core/session'
import { basketStore } from '../store/basketStore'
import { tellRefusedStep } from '../../brand_views'
import { holdSummary } from '../services/fetchSummary'
import { loadAppDomain } from '../services/loadAppDomain'

const createUseCaseTypeSet = (name: string) => ({
  STARTED: `use_case/${name}/STARTED`,
  SUCCESSFUL: `use_case/${name}/SUCCESSFUL`,
  FAILED: `use_case/${name}/FAILED`,
})
type Change = Step<unknown> & {
  /** By this, whoever watches the store knows it. */
  name:
    | 'REMOVE_PRODUCT'
    | 'FAVORITE_PRODUCT'
    | 'TEMPORARY_FAVORITE_PRODUCT'
    | 'CHANGE_QUANTITY'
    | 'REMOVE_SERVICE'
}

let steps: ReturnType<typeof createSteps> | undefined
/** What waits for a customer who has left is not sent. */
function cartSteps() {
  if (!steps) onCustomerChange(() => steps?.cancel())
  return (steps ??= createSteps())
}

/**
 * Does something that the customer asks of the cart, in the order of the presses, and says where it didn't work. The
 * basket then shows the cart as it is. Tells whether it worked; nothing of a second press, or where a newer one took
 * its place.
 */
export async function changeCart({ name, send, ...step }: Change) {
  const { STARTED, SUCCESSFUL, FAILED } = createUseCaseTypeSet(name)
  const outcome = cartSteps().take({ ...step, send: () => send().then(() => true) })
  if (!outcome) return undefined
  return holdSummary(async () => {
    basketStore.dispatch({ type: STARTED })
    const isDone = await outcome.catch((failure: unknown) => {
      logFailure(name, failure)
      basketStore.dispatch({ type: FAILED, payload: describeFailure(failure) })
      tellRefusedStep()
      return false
    })
    if (isDone === undefined) return undefined
    await loadAppDomain()
    if (isDone) basketStore.dispatch({ type: SUCCESSFUL })
    return isDone
  })
}
