import type { BrandKey } from '../../core/brand'
import type { CountdownParts } from '../../core/timing'

export type TimeFormat = 'hours' | 'days'

/** The time left in one short text. Without a format, one brand names the units, and the days while there are any. */
export function compactTime(left: CountdownParts, brand: BrandKey, format?: TimeFormat) {
  const { days, hours, minutes, seconds } = left
  const named = brand === 'pilo'
  if (format === 'hours' || (named && days === '00')) return `${hours}h ${minutes}m ${seconds}s`
  if (format === 'days' || named) return `${days}d ${hours}h ${minutes}m`
  return `${hours}:${minutes}:${seconds}`
}
