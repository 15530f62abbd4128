import type { CountdownParts } from '../../core/timing'

export type TimeFormat = 'hours' | 'days'

/** The time left in one short text; one that names its units tells the days while there are any. */
export function compactTime(left: CountdownParts, named = false, format?: TimeFormat) {
  const { days, hours, minutes, seconds } = left
  if (format === 'hours' || (named && days === '00')) return `${hours}h ${minutes}m ${seconds}s`
  if (format === 'days' || named) return `${days}d ${hours}h ${minutes}m`
  return `${hours}:${minutes}:${seconds}`
}
