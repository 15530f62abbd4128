import type { ReactNode } from 'react'
import { reducerOf } from './reducerOf'

export const SHOW_MODAL = 'SHOW_MODAL'
export const HIDE_MODAL = 'HIDE_MODAL'

export type ModalOptions = {
  /** What a screen reader says when the dialog opens. */
  title?: string
  /** The kind of store conflict that the dialog is about. */
  id?: string
  /** Called when the phone's back key closes the dialog. */
  closeHandler?: () => void
}
export type ModalSlice = ModalOptions & { visibility: boolean; component: ReactNode }

export const initialState: ModalSlice = { visibility: false, component: null }

/** Shows a view over the basket. */
export const showModalAction = (component: ReactNode, options?: ModalOptions) => ({
  type: SHOW_MODAL,
  payload: { component, ...options },
})
export const hideModalAction = () => ({ type: HIDE_MODAL })

/** The one dialog of the basket. */
export const reducer = reducerOf(initialState, {
  [SHOW_MODAL]: (modal, shown: Partial<ModalSlice>) => ({ ...modal, visibility: true, ...shown }),
  [HIDE_MODAL]: () => initialState,
})
