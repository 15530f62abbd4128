import type { GroceryThunk } from '../store/GroceryState'
import type { Answer, DialogName, DialogProperties } from './dialogRecords'
import { dialogActions } from './dialogsSlice'

/**
 * Opens a dialog and waits for its answer: `if (await dispatch(ask('SWAL', { title }))) …`. A second question that is
 * the same shares the answer.
 */
export const ask =
  <Name extends DialogName>(name: Name, properties: DialogProperties[Name]): GroceryThunk<Promise<Answer>> =>
  (dispatch, getState, { questions }) => {
    const same = getState().dialogs.open.find(
      (one) => one.name === name && JSON.stringify(one.properties) === JSON.stringify(properties),
    )
    const known = same && questions.get(same.key)
    if (known) return known.answered
    let answer = (_given: Answer) => {}
    const answered = new Promise<Answer>((resolve) => (answer = resolve))
    const key = ++count
    questions.set(key, { answered, answer })
    dispatch(dialogActions.opened({ key, name, properties }))
    return answered
  }

/** Answers one dialog and takes it away. */
export const answerDialog =
  (key: number, given?: Answer): GroceryThunk =>
  (dispatch, _getState, { questions }) => {
    dispatch(dialogActions.closed([key]))
    questions.get(key)?.answer(given)
    questions.delete(key)
  }

/** Takes the dialogs of a name away, or all of them; nobody has answered them. */
export const closeDialogs =
  (name?: DialogName): GroceryThunk =>
  (dispatch, getState) => {
    for (const dialog of getState().dialogs.open)
      if (!name || dialog.name === name) dispatch(answerDialog(dialog.key))
  }

let count = 0
