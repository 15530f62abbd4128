import { businessDaysInWords, hoursInWords } from '../../offers'
import type { Delivery } from './Delivery'
import type { Rule } from './rules'

/** Whether only this party brings orders to the brand's store. */
const isBroughtOnlyBy = (party: string, { optionId, storeTypes }: Delivery) =>
  optionId === 'KELM' && storeTypes?.length === 1 && storeTypes[0] === party

export const fetchSameDay: Rule = (delivery) =>
  delivery.isLong && isBroughtOnlyBy('PICK_UP', delivery) ? 'retirar na loja no mesmo dia' : undefined

export const fetchWithinDays: Rule = ({ isLong, optionId, businessDays }) =>
  isLong && (optionId === 'KELM' || optionId === 'KELMPRIME') && businessDays != null
    ? `retirar na loja em até ${businessDaysInWords(businessDays)}`
    : undefined

export const fetchWithinHours: Rule = ({ isLong, optionId, businessDays, hours, config }) => {
  if (!config.enableSamedayHourMessage || !isLong || optionId !== 'KELM') return undefined
  if (businessDays == null || hours == null) return undefined
  return businessDays === 0 && hours > 0
    ? `retirar na loja em até ${hoursInWords(hours)}`
    : 'retirar na loja no mesmo dia'
}

/** For orders that reach the store by post. An unknown number of days counts as 0. */
export const fetchFromPost: Rule = (delivery) =>
  isBroughtOnlyBy('CORREIOS', delivery)
    ? fetchWithinDays({ ...delivery, businessDays: delivery.businessDays ?? 0 })
    : undefined
