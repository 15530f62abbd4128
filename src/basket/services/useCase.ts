import { describeFailure, logFailure } from '../../core/failures'
import { basketStore } from '../store/basketStore'

export const createUseCaseTypeSet = (name: string) => ({
  STARTED: `use_case/${name}/STARTED`,
  SUCCESSFUL: `use_case/${name}/SUCCESSFUL`,
  FAILED: `use_case/${name}/FAILED`,
})
type Name =
  'REMOVE_PRODUCT' | 'FAVORITE_PRODUCT' | 'TEMPORARY_FAVORITE_PRODUCT' | 'CHANGE_QUANTITY' | 'REMOVE_SERVICE'

/** Tells whoever watches the store how something goes that the customer does with a line, and whether it worked. */
export async function runUseCase(name: Name, work: () => Promise<unknown>) {
  const { STARTED, SUCCESSFUL, FAILED } = createUseCaseTypeSet(name)
  basketStore.dispatch({ type: STARTED })
  try {
    await work()
    basketStore.dispatch({ type: SUCCESSFUL })
    return true
  } catch (failure) {
    logFailure(name, failure)
    basketStore.dispatch({ type: FAILED, payload: describeFailure(failure) })
    return false
  }
}
