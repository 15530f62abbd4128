/*
 * Feeds a series of app states to the listener that onReturn registers, and notes the number of
 * calls after each.
 */
import { AppState, type AppStateStatus } from 'react-native'
import { onReturn } from './foreground'

test('tells of each return to the app, and of nothing else', () => {
  const returned = jest.fn()
  Object.assign(AppState, { currentState: 'active' })
  const listen = jest.spyOn(AppState, 'addEventListener')
  onReturn(returned)
  const tell = listen.mock.lastCall?.[1] as (state: AppStateStatus) => void
  // Only the step from 'background' to 'active' counts; an 'active' that follows another one is no
  // return.
  const states = ['active', 'inactive', 'background', 'active', 'active'] as const
  const heard = states.map((state) => {
    tell(state)
    return returned.mock.calls.length
  })
  expect(heard).toEqual([0, 0, 0, 1, 1])
})
