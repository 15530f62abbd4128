import { fieldsOf, readNumber, readText, readTexts } from '../../../core/answers'
import type { BasketConfig } from '../../config/BasketConfig'
import { createFreightTimeMessage } from '../../delivery_time/serverMessages'
import { named } from '../../bff/vocabulary'
import type { BasketState } from '../../store/basketStore'
import { readAddress } from '../../store/readRecords'
import type { CustomerAddress } from '../../store/records'

export const DELIVERY_BFF_COMPONENT_BEHAVIOURS = named(
  'ADDRESS',
  'ZIPCODE',
  'VIRTUAL',
  'PICKUPINSTORE',
  'PICKUPINSTORESCHEDULED',
  'LOCKER',
  'LOCKERPRIME',
  'VISIBLE',
  'LOADING',
  'HIDDEN',
  'ERROR',
)

/** What the back end says about the basket's delivery. Any of it may be missing. */
export type BffDeliveryPayload = {
  zipCode?: string | null
  address?: Partial<CustomerAddress> | null
  freightOptionId?: string | null
  businessDays?: number | null
  hours?: number | null
  scheduleDate?: string | null
  launchingDate?: string | null
  /** May contain `DELIVERY_BFF_TAGS`. */
  tags?: string[] | null
  /** The delivery time, worded by the back end. */
  text?: string | null
}

export const readDelivery = fieldsOf<BffDeliveryPayload>({
  zipCode: readText,
  address: readAddress,
  freightOptionId: readText,
  businessDays: readNumber,
  hours: readNumber,
  scheduleDate: readText,
  launchingDate: readText,
  tags: readTexts,
  text: readText,
})

/** The basket's delivery time: worded by the back end, if that is enabled and the text is there, else by the app. */
export function getFreightTimeMessage(
  payload: BffDeliveryPayload,
  { enableNewTextFreightMessage }: BasketConfig,
  state: BasketState,
) {
  const computedText = createFreightTimeMessage(state, {
    component: 'FREIGHT_COMPONENT',
    payload: {
      freightOptionId: payload.freightOptionId ?? '',
      businessDays: payload.businessDays ?? 0,
      deliveryHours: payload.hours ?? 0,
      scheduleDate: payload.scheduleDate ?? '',
      launchingDate: payload.launchingDate ?? '',
      tags: payload.tags ?? [],
    },
  })
  return enableNewTextFreightMessage ? (payload.text ?? computedText) : computedText
}
