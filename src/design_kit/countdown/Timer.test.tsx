/*
 * Tests the wording of compactTime on fixed parts, then the whole Timer on a simulated phone with
 * a fake clock. The clock stands still until a test moves it, so the remaining time is exact to
 * the second.
 */
import { act, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { compactTime } from './compactTime'
import { Timer } from './Timer'

/**
 * Parts are padded strings, as compactTime compares days with "00" and "01" literally.
 */
const left = { days: '01', hours: '02', minutes: '03', seconds: '04', milliSeconds: '000' }
const lastDay = { ...left, days: '00' }

test.each([
  ['the days in place of the seconds where parts are named', left, true, undefined, '01d 02h 03m'],
  ['one day as such', left, true, 'hours', '1 dia 02h 03m 04s'],
  ['the days before bare digits', { ...left, days: '123' }, false, undefined, '123 dias 02:03:04'],
  ['the hours alone on the last day', lastDay, true, undefined, '02h 03m 04s'],
  ['bare digits without names', lastDay, false, undefined, '02:03:04'],
  ['days where asked for', lastDay, false, 'days', '00d 02h 03m'],
  ['no days of a last day whose parts are named', lastDay, true, 'days', '02h 03m 04s'],
] as const)('writes %s', (_case, time, named, format, text) => {
  expect(compactTime(time, named, format)).toBe(text)
})

describe('on screen', () => {
  // Months count from 0, so 11 is December: noon on 17/12/2026, two seconds before the end used in
  // the first test.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 17, 12) }))

  test('shows from the first second on, and stays at zero', () => {
    startPhone({ brand: 'ovra' }).draw(<Timer timeLeft="17/12/2026 12:00:02" />)
    // Nothing is drawn before the first tick; one second later, one of the two is left.
    expect(screen.queryByText(/:/)).toBeNull()
    act(() => jest.advanceTimersByTime(1000))
    expect(screen.getByText('00:00:01')).toBeOnTheScreen()
    // Runs well past the end: the time stops at zero and doesn't turn negative or vanish.
    act(() => jest.advanceTimersByTime(5000))
    expect(screen.getByText('00:00:00')).toBeOnTheScreen()
  })

  test.each(['sm', 'xl', 'constructor'])('draws rings of the size %p', (size) => {
    // After one tick 01:00:01 is left, so "01" appears twice, in the rings of hours and seconds.
    // The last two sizes are unknown names, which must still draw.
    const end = '17/12/2026 13:00:02'
    startPhone().draw(<Timer timeLeft={end} variant="circular" size={size as 'sm'} />)
    act(() => jest.advanceTimersByTime(1000))
    expect(screen.getAllByText('01')).toHaveLength(2)
  })

  // Missing, empty and unreadable ends; the label must stay away too, not just the digits.
  test.each([undefined, '', 'amanhã'])('draws nothing for %p', (end) => {
    startPhone().draw(<Timer timeLeft={end} variant="primary" label="Termina em" />)
    act(() => jest.advanceTimersByTime(1000))
    expect(screen.queryByText('Termina em')).toBeNull()
  })
})
