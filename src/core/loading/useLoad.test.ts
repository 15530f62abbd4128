/*
 * Drives the hook with promises that the test settles by hand, so that answers can arrive in
 * another order than they were asked for.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { useLoad } from './useLoad'

type Settle = { resolve: (data: string) => void; reject: (reason: Error) => void }

test('keeps the answer of the newest key, and loads again after a failure', async () => {
  const asked: Record<string, Settle> = {}
  const load = (key: string) =>
    new Promise<string>((resolve, reject) => {
      asked[key] = { resolve, reject }
    })
  const { result, rerender } = renderHook((key: string) => useLoad(key, () => load(key)), {
    initialProps: 'tv',
  })
  rerender('sofa')
  await act(async () => asked.sofa?.resolve('sofás'))
  // Arrives after the key has moved on; its run was cancelled by the effect's cleanup, so "sofás"
  // stays.
  await act(async () => asked.tv?.resolve('tvs'))
  expect(result.current.state).toEqual({ status: 'ready', data: 'sofás' })

  rerender('mesa')
  expect(result.current.state.status).toBe('loading')
  await act(async () => asked.mesa?.reject(new Error('fora do ar')))
  expect(result.current.state.status).toBe('failed')
  await act(async () => result.current.reload())
  // The reload called `load` again, which replaced the entry for "mesa"; this settles the second
  // request.
  await act(async () => asked.mesa?.resolve('mesas'))
  await waitFor(() => expect(result.current.state).toEqual({ status: 'ready', data: 'mesas' }))
})
