import { storage } from '../../platform/storage'
import { withoutHoles } from '../../platform/withoutHoles'
import { currentCustomer } from './customer'
import { customerNow } from './session'

/**
 * Something of a customer's that the device keeps, with its owner beside it. Whoever follows a customer finds none; what
 * a visitor left becomes that of the one who logs in.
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
    /** Names whose it is, where that was asked for before the customer can have changed. */
    write: (value: Value, customerId = customerNow()) =>
      storage.writeAll({ [key]: JSON.stringify(value), [ownerKey]: customerId }),
    forget: () => storage.removeAll([key, ownerKey]),
  }
}
