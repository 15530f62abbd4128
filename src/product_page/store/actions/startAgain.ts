import { restart } from '../navigation'
import type { PageThunk } from '../productStore'

/** Makes the page's screens anew. What broke them may be what was loaded, so the products are asked for again. */
export const startAgain = (): PageThunk => (dispatch, getState) => {
  dispatch(restart([...getState().choices.keys()]))
}
