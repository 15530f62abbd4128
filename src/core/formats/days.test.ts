import { addMonths, addWeeks, formatDate, getDayAndMonthFromDate } from './days'

test('counts weeks of 7 and months of 30 days', () => {
  expect(addWeeks('2026-01-31T10:00:00Z', 2).toISOString()).toBe('2026-02-14T10:00:00.000Z')
  expect(addMonths(new Date('2026-01-31T10:00:00Z'), 1).toISOString()).toBe('2026-03-02T10:00:00.000Z')
})

test.each([
  ['2026-12-24T22:30:00-03:00', '25/12/2026'],
  ['2026-12-24', '24/12/2026'],
  ['em breve', ''],
])('writes the day of %s as "%s"', (date, text) => expect(formatDate(date)).toBe(text))

test.each([
  ['25/12/2026', '25/12'],
  ['2026-12-25', ''],
])('takes day and month of %s as "%s"', (date, text) => expect(getDayAndMonthFromDate(date)).toBe(text))
