/*
 * Runs dialogs through a store without drawing them: ask opens one, and answerDialog or
 * closeDialogs settles its promise.
 */
import { createGroceryStore } from '../store/groceryStore'
import { answerDialog, ask, closeDialogs } from './ask'

test('each question waits for its own dialog, which comes over others but after those of its name', async () => {
  const store = createGroceryStore()
  const answers: unknown[] = []
  const question = (title: string) =>
    store.dispatch(ask('SWAL', { title })).then((answer) => answers.push([title, answer]))
  const address = store.dispatch(ask('ADDRESS', {}))
  // The last question repeats an open one, so it settles at once as undefined. The other two stand
  // above the address, with 'Remover?' placed below 'Ocorreu um erro', as both are SWAL.
  const [failure, remove, again] = [question('Ocorreu um erro'), question('Remover?'), question('Remover?')]
  const shown = () => store.getState().dialogs.open.at(-1)
  // Keys count up from 1, so 0 matches no dialog.
  const answer = (given?: true) => store.dispatch(answerDialog(shown()?.key ?? 0, given))

  await again
  expect(shown()?.properties).toEqual({ title: 'Ocorreu um erro' })
  answer(true)
  await failure
  expect(shown()?.properties).toEqual({ title: 'Remover?' })
  answer()
  await remove
  expect(answers).toEqual([
    ['Remover?', undefined],
    ['Ocorreu um erro', true],
    ['Remover?', undefined],
  ])
  expect(shown()?.name).toBe('ADDRESS')
  store.dispatch(closeDialogs('ADDRESS'))
  expect(await address).toBeUndefined()
})
