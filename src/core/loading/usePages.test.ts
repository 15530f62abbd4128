/*
 * Checks that a change of key while a further page is in flight drops that page and starts again
 * from the first position.
 */
import { act, renderHook } from '@testing-library/react-native'
import { usePages } from './usePages'

test('another key begins another list, whatever the one before still brings', async () => {
  const answers: Record<string, (items: string[]) => void> = {}
  const { result, rerender } = renderHook(
    (term: string) =>
      usePages(
        0,
        (offset) =>
          new Promise<{ items: string[]; next: number }>((resolve) => {
            // `next` is never undefined here, so the list keeps expecting more.
            answers[`${term} ${offset}`] = (items) => resolve({ items, next: offset + 1 })
          }),
        term,
      ),
    { initialProps: 'café' },
  )
  await act(async () => answers['café 0']?.(['moído']))
  // Leaves "café 1" pending when the key changes.
  act(() => result.current.loadMore())
  rerender('chá')
  expect(result.current).toMatchObject({ items: [], status: 'loading' })
  await act(async () => answers['café 1']?.(['em grãos']))
  // The pending "café 1" didn't block this request, because the new key has a run of its own.
  await act(async () => answers['chá 0']?.(['mate']))
  expect(result.current).toMatchObject({ items: ['mate'], status: 'ready', rest: 'coming' })
})
