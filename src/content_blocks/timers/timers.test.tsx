/*
 * Checks the rings, the share of a last day and its bar from a fixed noon. Where time must run,
 * fake timers move it only through `pass`, so single seconds and the turn of midnight can be
 * tested. The share is also tested as a plain function, with nothing drawn.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { CircularTimer } from './CircularTimer'
import { ProgressBarTimer } from './ProgressBarTimer'
import { shareOfLastDay } from './useShareOfLastDay'

/**
 * Date counts months from 0, so 11 here is the month 12 of the texts below.
 */
const noon = new Date(2026, 11, 17, 12)
/**
 * Runs inside `act`, so that state set by the timers is drawn before the next check.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))
/**
 * Matches texts of exactly two digits, which leaves out the letters beside the rings; with no
 * rings the result is an empty string.
 */
const shown = () =>
  screen
    .queryAllByText(/^\d\d$/)
    .map(({ props }) => String(props.children))
    .join(':')

describe('the rings', () => {
  beforeEach(() => jest.useFakeTimers({ now: noon }))

  // Two days and three hours show as 03:00:00, since whole days aren't part of the hours. With no
  // date the end is 23:59, which is 11:59:00 away from noon.
  test.each([
    ['the time left', '17/12/2026 13:30:15', '01:30:15'],
    ['no more than the hours of a day', '19/12/2026 15:00:00', '03:00:00'],
    ['the end of the day where editors name none', undefined, '11:59:00'],
    ['nothing for a date in the past', '17/12/2026 11:59:59', ''],
    ['nothing for what is no date', 'amanhã', ''],
  ])('show %s', (_case, finalDate, time) => {
    startPhone().draw(<CircularTimer componentData={{ finalDate }} />)
    expect(shown()).toBe(time)
  })

  test('run out and go', () => {
    startPhone().draw(<CircularTimer componentData={{ finalDate: '17/12/2026 12:00:02' }} />)
    pass(1)
    expect(shown()).toBe('00:00:01')
    pass(1)
    expect(shown()).toBe('')
  })

  test('count to the end of the next day from midnight on', () => {
    // One second before 23:59:00, where the rings' day ends.
    jest.setSystemTime(new Date(2026, 11, 17, 23, 58, 59))
    startPhone().draw(<CircularTimer componentData={{}} />)
    pass(2)
    expect(shown()).toBe('')
    // Reaches 00:00:01, past the midnight timer of `useTodaysEnd`. The new end is drawn when `act`
    // closes, and the next pass gives the countdown a second under it.
    pass(60)
    pass(1)
    expect(shown()).toMatch(/^23:58:/)
  })
})

// The share is 1 − hours / 24 below 22.5 hours, so 6 hours give 0.75. From 22.5 on it stays at
// 1/16, and a past end, which would come to more than 1, is held at 1.
test.each([
  ['a day and more before', '18/12/2026 18:00:00', 1 / 16],
  ['22.5 hours before', '18/12/2026 10:30:00', 1 / 16],
  ['12 hours before', '18/12/2026 00:00:00', 0.5],
  ['6 hours before', '17/12/2026 18:00:00', 0.75],
  ['two hours after', '17/12/2026 10:00:00', 1],
  ['without', undefined, 1 / 16],
])('%s its end, a last day has run so far', (_case, finalDate, share) => {
  expect(shareOfLastDay(finalDate, noon.valueOf())).toBe(share)
})

describe('the bar of a last day', () => {
  const finalDate = '17/12/2026 18:00:00'
  test('moves on each minute, under the time left', () => {
    jest.useFakeTimers({ now: noon })
    startPhone().draw(
      <ProgressBarTimer publicationData={{}} componentData={{ finalDate, lastText: 'corra' }} configs={{}} />,
    )
    const share = () => screen.getByRole('progressbar').props['aria-valuenow'] as number
    expect([share(), screen.queryByText('corra')]).toEqual([75, expect.anything()])
    pass(1)
    expect(screen.getByText('termina em 05:59:59')).toBeOnTheScreen()
    pass(3600)
    // The minute timer last fired at 13:00, five hours before the end: 1 − 5 / 24 is 79.17%, given
    // as 79.
    expect(share()).toBe(79)
  })

  test('leads from its picture to the page of the offers', async () => {
    const { draw, shell } = startPhone()
    const component = { finalDate, image: 'http://pictures/tv', alternateText: 'TVs', linkUrl: 'hotsite/tvs' }
    draw(
      <ProgressBarTimer
        publicationData={{ component }}
        componentData={component}
        configs={{ brand: 'pilo' }}
      />,
    )
    fireEvent.press(screen.getByLabelText('TVs'))
    await waitFor(() => expect(shell.links).toEqual(['pilo://navigation/hotsite/tvs']))
  })
})
