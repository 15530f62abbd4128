import { createAction, type UnknownAction } from '@reduxjs/toolkit'

/** The page's current dialog. There is only one at a time. */
export type ModalState = {
  readonly visible?: boolean
  readonly id?: string
  readonly params?: Readonly<Record<string, unknown>>
}

export const showModal = createAction('SHOW_MODAL', (id: string, params?: ModalState['params']) => ({
  payload: { id, params },
}))
export const modalHidden = createAction('HIDE_MODAL')

export function modal(state: ModalState = {}, action: UnknownAction): ModalState {
  if (showModal.match(action)) return { visible: true, ...action.payload }
  return modalHidden.match(action) ? { visible: false } : state
}
