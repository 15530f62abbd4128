import { orElse } from '../core/failures'
import { storage } from '../platform/storage'

const key = '@FREE_SHIPPING_KEY'

/** Whether the customer has seen the notice on free shipping. */
export const getFreeShippingMessageChecked = () =>
  orElse('getFreeShippingMessageChecked error - ', false, async () =>
    Boolean(JSON.parse((await storage.read(key)) ?? 'false')),
  )

export const setFreeShippingMessageChecked = (isChecked: boolean) =>
  orElse('setFreeShippingMessageChecked error - ', undefined, () =>
    storage.write(key, JSON.stringify(isChecked)),
  )
