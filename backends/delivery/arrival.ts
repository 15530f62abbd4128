const hour = 3_600_000
const day = 24 * hour
export const isWeekend = (date: Date) => [0, 6].includes(date.getUTCDay())
/** The country's holidays, as month and day. */
const holidays = ['01-01', '04-21', '05-01', '09-07', '10-12', '11-02', '11-15', '11-20', '12-25']
const isDayOff = (date: Date) => isWeekend(date) || holidays.includes(date.toISOString().slice(5, 10))

/** The date a number of business days after another. */
export function afterBusinessDays(start: Date, days: number) {
  let date = start
  for (let left = days; left > 0;) {
    date = new Date(date.getTime() + day)
    if (!isDayOff(date)) left--
  }
  return date
}

const short = (date: Date) => date.toISOString().slice(5, 10).split('-').reverse().join('/')

export type DeliveryTime = {
  businessDays?: number
  lowerBoundBusinessDays?: number
  hours?: number
  date: string
  text: string
  presale?: boolean
}

/** Noon of its day in São Paulo, so that the date doesn't change with the reader's time zone. */
const noonOf = (moment: Date) => {
  const clock = new Date(moment.getTime() - 3 * hour)
  clock.setUTCHours(15, 0, 0, 0)
  return clock
}

/** The delivery time as the freight back end answers it: in business days, as a date and as text. */
export function arrival(now: Date, days: number, launch?: Date): DeliveryTime {
  const isToCome = launch !== undefined && launch > now
  const start = noonOf(isToCome ? launch : now)
  const earliest = days > 4 ? days - 2 : undefined
  const last = afterBusinessDays(start, days)
  return {
    businessDays: days,
    lowerBoundBusinessDays: earliest,
    date: last.toISOString(),
    text: earliest
      ? `Receba entre ${short(afterBusinessDays(start, earliest))} e ${short(last)}`
      : `Receba até ${short(last)}`,
    presale: isToCome || undefined,
  }
}

/** When a courier from a store near by arrives. */
export const arrivalInHours = (now: Date, hours: number): DeliveryTime => ({
  hours,
  date: new Date(now.getTime() + hours * hour).toISOString(),
  text: `Receba em ${hours} horas`,
})
