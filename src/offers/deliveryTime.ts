import { pluralize } from '../core/formats'

/** How long a delivery takes. */
export type DeliveryTime = {
  readonly businessDays?: number
  readonly lowerBoundBusinessDays?: number
  readonly hours?: number | null
  readonly date?: string
  readonly text?: string
  readonly presale?: boolean
}

export const businessDaysInWords = (days: number) => `${days} ${pluralize('dia útil', 'dias úteis', days)}`
export const hoursInWords = (hours: number) => `${hours} ${pluralize('hora', 'horas', hours)}`

/** A delivery's days, such as "2 a 5 dias úteis", else its hours. */
export function getDeadlineLabel(time?: DeliveryTime | null) {
  const { businessDays, lowerBoundBusinessDays, hours } = time ?? {}
  if (businessDays)
    return (lowerBoundBusinessDays ? `${lowerBoundBusinessDays} a ` : '') + businessDaysInWords(businessDays)
  if (hours) return hoursInWords(hours)
  return businessDays === 0 ? 'no mesmo dia' : ''
}
