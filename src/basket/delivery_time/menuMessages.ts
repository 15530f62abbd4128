import type { BrandKey } from '../../core/brand'
import type { BasketState } from '../store/basketStore'
import type { FreightOption } from '../store/records'
import type { Presale } from './Delivery'
import type { OptionCommand } from './messageCommand'
import { fetchFromPost, fetchSameDay, fetchWithinDays, fetchWithinHours } from './pickUpRules'
import { afterLaunch, fromFirstDay, inFull, sameDay, withinDays, withinHours, type Rule } from './rules'
import { commandedOption, getFreightOptionById, optionDelivery } from './stateDelivery'
import { tellDelivery } from './tellDelivery'

/** A brand's own word for delivery today. */
const todayWords: Record<BrandKey, string | undefined> = {
  ovra: undefined,
  teka: 'hoje',
  pilo: undefined,
  vrun: undefined,
}
/** Replaces the text for delivery within hours, and in the short wording for the same day. */
const today: Rule = (delivery) => {
  const comesToday = withinHours(delivery) ?? (delivery.isLong ? undefined : sameDay(delivery))
  const { brand } = delivery.config
  return comesToday && brand ? todayWords[brand] : undefined
}

/** An unknown number of days counts as 0. */
const withinDaysOrNone: Rule = (delivery) =>
  withinDays({ ...delivery, businessDays: delivery.businessDays ?? 0 })

const order: Rule[] = [
  inFull(afterLaunch),
  fromFirstDay,
  fetchWithinHours,
  today,
  inFull(withinHours),
  sameDay,
  fetchWithinDays,
  fetchFromPost,
  fetchSameDay,
  withinDaysOrNone,
]

/** The delivery time of an option in the menu of the server-driven basket. */
export const createFreightMenuTimeMessage = (state: BasketState, command: OptionCommand) =>
  tellDelivery(order, () => {
    const delivery = optionDelivery(state, command)
    const option = commandedOption(state, command)
    return (
      delivery && {
        ...delivery,
        presale: presaleOf(option),
        scheduleDate: delivery.scheduleDate ?? firstDay(getFreightOptionById('SCHEDULED', state)),
      }
    )
  })

const firstDay = (option?: Partial<FreightOption>) => option?.scheduleSlots?.availableDays?.[0]

function presaleOf({ eta, products }: Partial<FreightOption>): Presale {
  const hasSome = products?.some((product) => product.eta?.presale)
  return { share: eta?.presale ? 'all' : hasSome ? 'some' : undefined, businessDays: eta?.businessDays }
}
