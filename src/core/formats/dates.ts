import dayjs from 'dayjs'
import 'dayjs/locale/pt-br'

/** How offers and publications write a moment, in local time. */
const datePattern = 'DD/MM/YYYY HH:mm:ss'

/** A date as Brazilian Portuguese writes it, in the given pattern; nothing for one that can't be read. */
export function writeDate(date: dayjs.ConfigType, pattern: string) {
  const read = dayjs(date)
  return read.isValid() ? read.locale('pt-br').format(pattern) : ''
}

/** Reads "DD/MM/YYYY HH:mm:ss", and whatever else denotes a date, in local time. */
export const readDate = (date: dayjs.ConfigType) =>
  dayjs(typeof date === 'string' ? date.replace(/^(\d+)\/(\d+)\/(\d+)( \S+)?.*$/s, '$3-$2-$1$4') : date)

/** The date so much later, such as (date, 3, "days"), as a date text. */
export const addingValuesOnDate = (date: dayjs.ConfigType, amount: number, unit: dayjs.ManipulateType) =>
  writeDate(readDate(date).add(amount, unit), datePattern)

export const getCurrentDateWithSum = (amount: number, unit: dayjs.ManipulateType) =>
  addingValuesOnDate(new Date(), amount, unit)

/** Whether an end date lies before the present second; a missing one counts as passed. */
export const isFinalDateExpired = (date: string | null | undefined) =>
  !date || !(readDate(date).unix() >= dayjs().unix())

/** Whether a moment has not passed yet; one that can't be read counts as still to come. */
export const isYetToCome = (date: string) => !(readDate(date).valueOf() < Date.now())

/** Whether every offer has ended; an offer without an end never does. */
export const isAllFinalDatesExpired = (offers: readonly { finalDate?: string | null }[] | null | undefined) =>
  (offers ?? []).every(({ finalDate }) => finalDate && isFinalDateExpired(finalDate))
