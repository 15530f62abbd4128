/*
 * Checks the pure functions that turn a subscription's record into days, deliveries and dates for
 * display, including what they give for missing or unreadable values.
 */
import { primeInfoOf, remainingDays, remainingDeliveries } from './subscriptionRecord'

// The day counts depend on the present moment, so the clock is fixed at noon.
beforeEach(() => jest.useFakeTimers({ now: new Date('2021-06-10T12:00:00-03:00') }))
afterEach(() => jest.useRealTimers())

// Days are rounded down: 36 hours give 1, and one second gives 0. Less than a whole second ahead
// already counts as expired, which is null and not 0.
test.each([
  ['36 hours ahead', '2021-06-12T00:00:00-03:00', 1],
  ['later today', '2021-06-10T12:00:01-03:00', 0],
  ['at this second', '2021-06-10T12:00:00.900-03:00', null],
  ['in the past', '2021-06-09T12:00:00-03:00', null],
  ['unreadable', 'amanhã', null],
  ['unknown', undefined, null],
])('counts the days until an expiration %s', (_case, expiration, days) => {
  expect(remainingDays(expiration)).toBe(days)
})

const freight = { name: 'frete', limit: 5, used: 1 }
// Only the benefit named `xp` counts: 4 allowed less 1 used leaves 3. A list without it gives 0,
// whereas no list at all gives null.
test.each([
  ['of the express benefit', [freight, { name: 'xp', limit: 4, used: 1 }], 3],
  ['without it', [freight], 0],
  ['without benefits', undefined, null],
])('counts the deliveries left %s', (_case, benefits, left) => {
  expect(remainingDeliveries(benefits)).toBe(left)
})

test('writes the subscription as its page shows it', () => {
  // The cancellation stands second, so a check of the first warning alone would miss it.
  const _warnings = [{ code: 'OTHER' }, { code: 'TRIAL_RENOVATION_CANCELED' }]
  const detail = { startDate: '2021-03-05', expiration: '2022-03-05', orderId: '02-1', _warnings }
  expect(primeInfoOf(detail)).toEqual({
    start: '05/03/21',
    expiration: '05/03/22',
    remaining: 267,
    orderId: '02-1',
    remainingDeliveries: null,
    canceledPrime: true,
  })
  expect(primeInfoOf({})).toMatchObject({ start: null, expiration: null, canceledPrime: false })
})
