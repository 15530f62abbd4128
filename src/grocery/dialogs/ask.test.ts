import { createGroceryStore } from '../store/groceryStore'
import { answerDialog, ask, closeDialogs } from './ask'

test('each question waits for its own dialog, which comes over others but after those of its name', async () => {
  const { dispatch, getState } = createGroceryStore()
  const answers: unknown[] = []
  const question = (title: string) =>
    dispatch(ask('SWAL', { title })).then((answer) => answers.push([title, answer]))
  const address = dispatch(ask('ADDRESS', {}))
  const [failure, remove, again] = [question('Ocorreu um erro'), question('Remover?'), question('Remover?')]
  const shown = () => getState().dialogs.open.at(-1)
  const answer = (given?: true) => dispatch(answerDialog(shown()?.key ?? 0, given))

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
  dispatch(closeDialogs('ADDRESS'))
  expect(await address).toBeUndefined()
})
