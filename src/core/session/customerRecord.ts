import { storage } from '../../platform/storage'
import { withoutHoles } from '../../platform/withoutHoles'
import { currentCustomer } from './customer'
import { customerNow } from './session'

/**
 * A value that the device stores for one customer, together with the customer's id. The next customer can't read it,
 * except a visitor's, which passes to the customer who logs in.
 */
export function customerRecord<Value>(key: string) {
  const ownerKey = `${key}_CUSTOMER`
  return {
    async read() {
      const [{ customerId }, kept] = await Promise.all([currentCustomer(), storage.readAll([key, ownerKey])])
      const { [key]: text, [ownerKey]: owner } = kept
      return text && (owner === customerId || owner === '')
        ? withoutHoles(JSON.parse(text) as Value)
        : undefined
    },
    /** Pass the `customerId` that the value belongs to if the customer may have changed since. */
    write: (value: Value, customerId = customerNow()) =>
      storage.writeAll({ [key]: JSON.stringify(value), [ownerKey]: customerId }),
    /** Gives a visitor's value to a customer who has logged in, before anybody has read it. */
    async claim(customerId: string) {
      const { [ownerKey]: owner } = await storage.readAll([ownerKey])
      if (owner === '') await storage.writeAll({ [ownerKey]: customerId })
    },
    forget: () => storage.removeAll([key, ownerKey]),
  }
}
