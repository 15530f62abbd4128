import type { PageThunk } from '../productState'
import { modalHidden } from './modal'

/** Closes the dialog. Resolves once it has left the screen. */
export const hideModal = (): PageThunk<Promise<void>> => (dispatch) => {
  dispatch(modalHidden())
  return new Promise((resolve) => setTimeout(resolve, 400))
}
