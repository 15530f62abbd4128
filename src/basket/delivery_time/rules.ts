import { businessDaysInWords, hoursInWords } from '../../offers'
import { getLocale } from '../texts/getLocale'
import type { Delivery } from './Delivery'

/** Words a delivery time, or returns undefined if the rule doesn't apply. */
export type Rule = (delivery: Delivery) => string | undefined

/** The same rule in the longer wording. */
export const inFull =
  (rule: Rule): Rule =>
  (delivery) =>
    rule({ ...delivery, isLong: true })

const within = (time: string, { isLong }: Delivery) => (isLong ? 'receber em até ' : 'até ') + time
const on = (day: string, { isLong }: Delivery) => (isLong ? 'receber ' : '') + day

/** "DD-MM-YYYY" as "DD/MM". */
export const formatScheduledDate = (date: unknown) =>
  typeof date === 'string' ? date.split('-').slice(0, 2).join('/') : ''

/** What some brands put before the delivery time to their own stores. */
export const KELMPrefixMessage = (optionId?: string) =>
  (optionId === 'KELM' && getLocale().freightMessagePrefix) || ''

export const virtualProduct: Rule = ({ isVirtual }) => (isVirtual ? 'após aprovação do pagamento' : undefined)

export const fromNearbyStore: Rule = (delivery) => {
  const { isFromNearbyStore, businessDays, hours, config } = delivery
  if (!isFromNearbyStore || businessDays == null || hours == null) return undefined
  return config.enableShipFromStoreToday ? on('hoje', delivery) : within(hoursInWords(hours), delivery)
}

export const withinHours: Rule = (delivery) => {
  const { businessDays, hours } = delivery
  return businessDays === 0 && hours && hours > 0 ? within(hoursInWords(hours), delivery) : undefined
}

/** Only some brands show hours. */
export const withinHoursIfShown: Rule = (delivery) =>
  delivery.config.enableSamedayHourMessage ? withinHours(delivery) : undefined

export const sameDay: Rule = (delivery) =>
  delivery.businessDays != null && delivery.businessDays <= 0 ? on('no mesmo dia', delivery) : undefined

export const afterLaunch: Rule = (delivery) => {
  const { share, businessDays, launchingAt } = delivery.presale ?? {}
  if (!share || businessDays == null) return undefined
  const launch = (share === 'one' && launchingAt) || 'o lançamento'
  return `${within(businessDaysInWords(businessDays), delivery)} ${share === 'some' ? '(exceto pré-venda)' : `após ${launch}`}`
}

export const toBeScheduled: Rule = ({ isScheduled }) => (isScheduled ? 'A agendar' : undefined)

export const fromFirstDay: Rule = ({ isScheduled, scheduleDate, config }) => {
  if (!isScheduled) return undefined
  return config.enableNewFreightMessage
    ? 'agendar a entrega'
    : `a partir de ${formatScheduledDate(scheduleDate)}`
}

export const withinDays: Rule = (delivery) => {
  if (delivery.businessDays == null) return undefined
  const prefix = delivery.isLong ? '' : KELMPrefixMessage(delivery.optionId)
  return prefix + within(businessDaysInWords(delivery.businessDays), delivery)
}
