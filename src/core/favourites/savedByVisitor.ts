import { orElse } from '../failures'
import { customerRecord, onCustomerChange } from '../session'

const record = customerRecord<true>('SAVED_BY_VISITOR')
const keep = (customerId?: string) =>
  orElse('savedByVisitor error', undefined, () => record.write(true, customerId))

/**
 * Remembers that a visitor saved products while the wishlist was closed. They are added to the products of the customer
 * who logs in next, when the wishlist opens, however much later.
 */
export const savedByVisitor = {
  note() {
    void keep()
    const following = onCustomerChange((customerId) => {
      following.remove()
      void keep(customerId)
    })
  },
  isMine: () => orElse('savedByVisitor error', false, async () => Boolean(await record.read())),
  forget: () => orElse('savedByVisitor error', undefined, record.forget),
}
