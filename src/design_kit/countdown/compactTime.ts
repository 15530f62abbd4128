import type { CountdownParts } from '../../core/timing'

export type TimeFormat = 'hours' | 'days'

/** The whole days left, such as "14 dias"; nothing on the last day. */
export const daysLeft = ({ days }: CountdownParts) =>
  days === '00' ? '' : `${Number(days)} ${days === '01' ? 'dia' : 'dias'}`

/**
 * The time left in one short text, such as "14 dias 03:07:59". With `named` units it tells either days, hours and
 * minutes, or on the last day and with the format "hours" also the seconds.
 */
export function compactTime(left: CountdownParts, named = false, format?: TimeFormat) {
  const { days, hours, minutes, seconds } = left
  const tellsDays = named ? days !== '00' && format !== 'hours' : format === 'days'
  if (tellsDays) return `${days}d ${hours}h ${minutes}m`
  const time =
    named || format === 'hours' ? `${hours}h ${minutes}m ${seconds}s` : `${hours}:${minutes}:${seconds}`
  return [daysLeft(left), time].filter(Boolean).join(' ')
}
