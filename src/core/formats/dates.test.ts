import {
  addingValuesOnDate,
  getCurrentDateWithSum,
  isAllFinalDatesExpired,
  isFinalDateExpired,
  readDate,
  writeDate,
} from '.'

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 17, 20, 30, 0, 400) }))

test('reads and adds to dates in local time', () => {
  expect(readDate('03/02/2026 04:05:06').toDate()).toEqual(new Date(2026, 1, 3, 4, 5, 6))
  expect(readDate('03/02/2026').toDate()).toEqual(new Date(2026, 1, 3))
  expect(readDate('2026-02-03').toDate()).toEqual(new Date(2026, 1, 3))
  expect(readDate('em breve').isValid()).toBe(false)
  expect(writeDate('em breve', 'DD/MM')).toBe('')
  expect(addingValuesOnDate('31/12/2026 23:59:59', 1, 'second')).toBe('01/01/2027 00:00:00')
  expect(getCurrentDateWithSum(1, 'M')).toBe('17/01/2027 20:30:00')
})

test.each([
  ['17/12/2026 20:29:59', true],
  ['17/12/2026 20:30:00', false],
  ['18/12/2026 00:00:00', false],
  [undefined, true],
  ['em breve', true],
])('%s has passed: %s', (date, passed) => expect(isFinalDateExpired(date)).toBe(passed))

test('offers have ended when every one of them has', () => {
  const past = { finalDate: '17/12/2026 10:00:00' }
  expect(isAllFinalDatesExpired([past, past])).toBe(true)
  expect(isAllFinalDatesExpired([past, { finalDate: '18/12/2026 10:00:00' }])).toBe(false)
  expect(isAllFinalDatesExpired([past, {}])).toBe(false)
  expect(isAllFinalDatesExpired([])).toBe(true)
})
