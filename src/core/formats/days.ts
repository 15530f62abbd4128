type Moment = Date | string | number

const day = 24 * 60 * 60 * 1000
const addDays = (date: Moment, days: number) => new Date(new Date(date).getTime() + days * day)

export const addWeeks = (date: Moment, weeks: number) => addDays(date, 7 * weeks)
/** Counts 30 days for each month. */
export const addMonths = (date: Moment, months: number) => addDays(date, 30 * months)

export const getTimestamp = () => Date.now()

/** The day as "DD/MM/YYYY" in universal time, which the back ends write; nothing for what is no date. */
export function formatDate(value: Moment) {
  const date = new Date(value)
  return Number.isNaN(date.getTime()) ? '' : date.toISOString().slice(0, 10).split('-').reverse().join('/')
}

/** "25/12" of "25/12/2026"; nothing of a date in another form. */
export const getDayAndMonthFromDate = (text = '') => /^\d\d\/\d\d/.exec(text)?.[0] ?? ''
