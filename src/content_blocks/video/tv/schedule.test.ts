import { dayHeading, isOnAir, isToday } from './schedule'

const at = (time: string) => new Date(`2026-12-16T${time}:00`).valueOf()

const [tuesday, wednesday] = ['15/12/2026', '16/12/2026']
test.each([
  ['from its first minute', '20:00', '21:00', wednesday, '20:00', true],
  ['to its last', '20:00', '21:00', wednesday, '20:59', true],
  ['not at its end', '20:00', '21:00', wednesday, '21:00', false],
  ['up to midnight', '23:00', '00:30', wednesday, '23:45', true],
  ['past midnight, still as yesterday’s', '23:00', '00:30', tuesday, '00:29', true],
  ['no longer than that', '23:00', '00:30', tuesday, '00:30', false],
  ['not before it starts', '23:00', '00:30', wednesday, '00:15', false],
  ['never on another day', '20:00', '21:00', tuesday, '20:30', false],
  ['never without a length', '20:00', '20:00', wednesday, '20:00', false],
  ['never without times', '', '', wednesday, '20:00', false],
])('a programme is on air %s', (_case, schedule, scheduleEnd, scheduleDate, now, result) => {
  expect(isOnAir({ schedule, scheduleEnd }, { scheduleDate }, at(now))).toBe(result)
})

test('a day of an older week holds for its weekday', () => {
  expect(isToday({ scheduleDate: '04/11/2026' }, at('12:00'))).toBe(true)
  expect(isToday({ scheduleDate: '17/12/2026' }, at('12:00'))).toBe(false)
  expect(isToday({}, at('12:00'))).toBe(false)
  expect(dayHeading({ scheduleDate: '17/12/2026' })).toBe('qui, 17 dez 2026')
})
