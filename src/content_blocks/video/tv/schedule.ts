import type { PublishedItem } from '../../../content_engine'
import { readDate, writeDate } from '../../../core/formats'

/** A programme, with its times as "20:30". */
export type Programme = PublishedItem & {
  schedule?: string
  scheduleEnd?: string
  scheduleTitle?: string
  scheduleSummary?: string
  presenter?: string
  image?: string
}
/** A day of the week's programme, as "17/12/2026". */
export type ProgrammeDay = PublishedItem & { scheduleDate?: string }

/** The week's programme repeats: the day that holds is the one of today's weekday, whatever its date. */
export const isToday = ({ scheduleDate = '' }: ProgrammeDay, now: number) =>
  readDate(scheduleDate).day() === new Date(now).getDay()

/** "qui, 17 dez 2026"; nothing for a day without a readable date. */
export function dayHeading({ scheduleDate = '' }: ProgrammeDay) {
  const date = readDate(scheduleDate)
  return date.isValid() ? writeDate(date, 'ddd, DD MMM YYYY') : ''
}

/** Whether a programme of today is on air. One that ends at an earlier hour ends tomorrow. */
export function isOnAir({ schedule = '', scheduleEnd = '' }: Programme, now: number) {
  const [start, end] = [schedule, scheduleEnd].map((time) => {
    const [hours, minutes] = time.split(':').map(Number)
    return new Date(now).setHours(hours ?? NaN, minutes ?? NaN, 0, 0)
  }) as [number, number]
  return start <= now && (now < end || end < start)
}
