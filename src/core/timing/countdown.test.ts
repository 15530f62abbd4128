/*
 * Tests the countdown from its arithmetic up to the hook: cutting a duration into parts, measuring
 * up to an end date, then ticking under a fake clock. All cases with dates are measured from the
 * same noon.
 */
import { act, renderHook } from '@testing-library/react-native'
import { formatChronometerTime, isTimerEnd, newStartCountdown, remaining, useCountdown } from '.'

const second = 1000
const hour = 3600 * second
/**
 * Months count from 0, so 11 is December, matching the "17/12/2026" in the end dates.
 */
const noon = new Date(2026, 11, 17, 12)

test('cuts the time left into parts', () => {
  expect(remaining(hour + 5 * second + 7, 0)).toEqual({
    days: '00',
    hours: '01',
    minutes: '00',
    seconds: '05',
    milliSeconds: '007',
  })
  // Days are padded but never cut, so 150 stays whole, while `formatChronometerTime(150)` keeps
  // only "50".
  expect(remaining(150 * 24 * hour, 0)).toMatchObject({ days: '150', hours: '00' })
  // The end lies an hour back; the difference is raised to 0 rather than going negative.
  expect(isTimerEnd(remaining(0, hour))).toBe(true)
  expect(isTimerEnd(remaining(2 * second, second))).toBe(false)
  expect([formatChronometerTime(5), formatChronometerTime(5, 3), formatChronometerTime(150)]).toEqual([
    '05',
    '005',
    '50',
  ])
})

test('counts to an end date, and to nothing once it has come', () => {
  expect(newStartCountdown('17/12/2026 13:00:05', noon.valueOf())).toMatchObject({
    hours: '01',
    seconds: '05',
  })
  // An end equal to the current time counts as come, because `end > now` has to hold.
  expect(newStartCountdown('17/12/2026 12:00:00', noon.valueOf())).toEqual({})
  expect(newStartCountdown(undefined, noon.valueOf())).toEqual({})
})

describe('useCountdown', () => {
  // The fake clock drives `Date` as well as the timers, so ticks fall on whole seconds after noon.
  beforeEach(() => jest.useFakeTimers({ now: noon }))
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

  test('reads the clock each second, stops at zero and follows a new end', () => {
    const { result, rerender } = renderHook(useCountdown, { initialProps: '17/12/2026 12:01:00' })
    // The first state holds NaN as its end, which equals nothing, so there is no value before the
    // first tick.
    expect(result.current).toBeUndefined()
    pass(second)
    expect(result.current).toMatchObject({ minutes: '00', seconds: '59' })

    // The app lay in the background: time passed without ticks.
    jest.setSystemTime(noon.valueOf() + 50 * second)
    // The clock goes from 12:00:50 to 12:00:51, which leaves 9 seconds. Counting ticks instead
    // would give 58.
    pass(second)
    expect(result.current).toMatchObject({ seconds: '09' })
    pass(9 * second)
    expect(result.current && isTimerEnd(result.current)).toBe(true)
    // The tick that reaches the end also clears the interval.
    expect(jest.getTimerCount()).toBe(0)

    rerender('17/12/2026 13:01:00')
    // The last tick belongs to the old end, so it isn't shown for the new one.
    expect(result.current).toBeUndefined()
    pass(second)
    expect(result.current).toMatchObject({ hours: '00', minutes: '59', seconds: '59' })
  })

  test('leaves no timer behind, and starts none without an end', () => {
    const { unmount } = renderHook(() => useCountdown('18/12/2026 00:00:00'))
    expect(jest.getTimerCount()).toBe(1)
    unmount()
    renderHook(() => useCountdown(undefined))
    expect(jest.getTimerCount()).toBe(0)
  })
})
