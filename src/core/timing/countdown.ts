import { readDate } from '../formats'

/** The time left, ready to show: two digits or more for the days, two for the rest, three for the milliseconds. */
export type CountdownParts = Record<'days' | 'hours' | 'minutes' | 'seconds' | 'milliSeconds', string>

/** A number at a fixed width: 5 becomes "05", and of a longer number the last digits stay. */
export const formatChronometerTime = (value: number, width = 2) => `00${value}`.slice(-width)

/** A duration in milliseconds, cut into parts. */
export function formatedDate(duration: number): CountdownParts {
  const count = (unit: number, limit = Infinity) => Math.floor(duration / unit) % limit
  return {
    days: String(count(86400000)).padStart(2, '0'),
    hours: formatChronometerTime(count(3600000, 24)),
    minutes: formatChronometerTime(count(60000, 60)),
    seconds: formatChronometerTime(count(1000, 60)),
    milliSeconds: formatChronometerTime(count(1, 1000), 3),
  }
}

/** The time from now until the end, both in milliseconds: zeros once the end has come. */
export const remaining = (end: number, now: number) => formatedDate(Math.max(0, end - now))

/** The time left until an end date; an empty record where it has come or one of the two is missing. */
export function newStartCountdown(
  finalDate: string | null | undefined,
  now: number | null | undefined,
): Partial<CountdownParts> {
  const end = readDate(finalDate ?? '').valueOf()
  return now && end > now ? remaining(end, now) : {}
}

export const isTimerEnd = ({ days, hours, minutes, seconds }: Partial<CountdownParts>) =>
  [days, hours, minutes, seconds].every((part) => Number(part) === 0)

/** Hours, minutes and seconds as a clock shows them; whole days count as hours. */
export const clockTime = ({ days, hours, minutes, seconds }: CountdownParts) =>
  [String(Number(days) * 24 + Number(hours)).padStart(2, '0'), minutes, seconds].join(':')
