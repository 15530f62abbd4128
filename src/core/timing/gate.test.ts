/*
 * Runs a gate of 1000 ms with and without `waitsForQuiet` on a mocked clock.
 */
import { gate } from './gate'

test.each([
  ['after its time', {}, [true, false, true]],
  ['after quiet', { waitsForQuiet: true }, [true, false, false]],
])('a gate opens again %s', (_case, options, expected) => {
  const clock = jest.spyOn(performance, 'now')
  const mayPass = gate(1000, options)
  const passed = [0, 700, 1100].map((now) => {
    clock.mockReturnValue(now)
    return mayPass()
  })
  expect(passed).toEqual(expected)
  // With `waitsForQuiet` the dropped call at 1100 moved the opening to 2100; without it the passed
  // call did. Exactly 2100 is enough.
  clock.mockReturnValue(2100)
  expect(mayPass()).toBe(true)
})
