import { dayHeading, isOnAir, isToday } from './schedule'

const at = (time: string) => new Date(`2026-12-16T${time}:00`).valueOf()

test.each([
  ['from its first minute', '20:00', '21:00', '20:00', true],
  ['to its last', '20:00', '21:00', '20:59', true],
  ['not at its end', '20:00', '21:00', '21:00', false],
  ['past midnight', '23:00', '00:30', '23:45', true],
  ['not before it starts', '23:00', '00:30', '22:59', false],
  ['never without a length', '20:00', '20:00', '20:00', false],
  ['never without times', '', '', '20:00', false],
])('a programme is on air %s', (_case, schedule, scheduleEnd, now, result) => {
  expect(isOnAir({ schedule, scheduleEnd }, at(now))).toBe(result)
})

test('a day of an older week holds for its weekday', () => {
  expect(isToday({ scheduleDate: '04/11/2026' }, at('12:00'))).toBe(true)
  expect(isToday({ scheduleDate: '17/12/2026' }, at('12:00'))).toBe(false)
  expect(isToday({}, at('12:00'))).toBe(false)
  expect(dayHeading({ scheduleDate: '17/12/2026' })).toBe('qui, 17 dez 2026')
})
