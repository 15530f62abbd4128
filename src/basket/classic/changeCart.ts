import { describeFailure, logFailure } from '../../core/failures'
import { createSteps, type Step } from '../../core/loading'
import { onCustomerChange } from '../../core/session'
import { basketStore } from '../store/basketStore'
import type { CartRecord } from '../store/records'
import { tellRefusedStep } from '../../brand_views'
import { holdSummary } from '../services/fetchSummary'
import { loadAppDomain } from '../services/loadAppDomain'

const createUseCaseTypeSet = (name: string) => ({
  STARTED: `use_case/${name}/STARTED`,
  SUCCESSFUL: `use_case/${name}/SUCCESSFUL`,
  FAILED: `use_case/${name}/FAILED`,
})
export type Cart = CartRecord | null
type Change = Omit<Step<unknown>, 'send'> & {
  /** Gets the cart as it was at the press: while the change waits for earlier ones, the basket may reload. */
  send: (cart: Cart) => Promise<unknown>
  /** Part of the action types that tell the store how the change went. */
  name:
    | 'REMOVE_PRODUCT'
    | 'FAVORITE_PRODUCT'
    | 'TEMPORARY_FAVORITE_PRODUCT'
    | 'CHANGE_QUANTITY'
    | 'REMOVE_SERVICE'
}

let steps: ReturnType<typeof createSteps> | undefined
/** Changes that still wait in the queue are cancelled when the customer changes. */
function cartSteps() {
  if (!steps) onCustomerChange(() => steps?.cancel())
  return (steps ??= createSteps())
}

/**
 * Changes the cart, one change at a time and in the order of the presses, then reloads the basket. A failure shows a
 * notice. Resolves to whether the change succeeded; to undefined for a repeated press, or if a newer change replaced
 * it.
 */
export async function changeCart({ name, send, ...step }: Change) {
  const { STARTED, SUCCESSFUL, FAILED } = createUseCaseTypeSet(name)
  const cart = basketStore.getState().basketDomain.cart.data
  const outcome = cartSteps().take({ ...step, send: () => send(cart).then(() => true) })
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
