import type { GroceryThunk } from '../store/GroceryState'
import type { Answer, DialogName, DialogProperties } from './dialogRecords'
import { dialogActions } from './dialogsSlice'

/**
 * Opens a dialog and waits for its answer: `if (await dispatch(ask('SWAL', { title }))) …`. The same question while it
 * is open is taken for a second press and ignored.
 */
export const ask =
  <Name extends DialogName>(name: Name, properties: DialogProperties[Name]): GroceryThunk<Promise<Answer>> =>
  async (dispatch, getState, { answers }) => {
    const isAsked = getState().dialogs.open.some(
      (one) => one.name === name && JSON.stringify(one.properties) === JSON.stringify(properties),
    )
    if (isAsked) return undefined
    const key = ++count
    const answered = new Promise<Answer>((answer) => answers.set(key, answer))
    dispatch(dialogActions.opened({ key, name, properties }))
    return answered
  }

/** Answers a dialog and closes it. */
export const answerDialog =
  (key: number, given?: Answer): GroceryThunk =>
  (dispatch, _getState, { answers }) => {
    dispatch(dialogActions.closed(key))
    answers.get(key)?.(given)
    answers.delete(key)
  }

/** Closes the dialogs of a name, or all of them, without an answer. */
export const closeDialogs =
  (name?: DialogName): GroceryThunk =>
  (dispatch, getState) => {
    for (const dialog of getState().dialogs.open)
      if (!name || dialog.name === name) dispatch(answerDialog(dialog.key))
  }

let count = 0
