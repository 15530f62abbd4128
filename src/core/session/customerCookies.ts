import { cookieJar } from '../cookies'
import { orElse } from '../failures'
import { currentCustomer } from './customer'

/**
 * Cookies that belong to one customer; `empty` holds their names and the values that clear them. They are cleared for
 * the next customer, except a visitor's, which pass to the customer who logs in.
 */
export function customerCookies(ownerName: string, empty: Readonly<Record<string, string>>) {
  let lastHandover: Promise<void> = Promise.resolve()
  const handOver = () =>
    (lastHandover = lastHandover.then(() =>
      orElse(`${ownerName} error`, undefined, async () => {
        const [{ customerId }, owner] = await Promise.all([currentCustomer(), cookieJar.get(ownerName)])
        if (customerId === (owner ?? '')) return
        if (owner) await cookieJar.set(empty)
        await cookieJar.set(ownerName, customerId)
      }),
    ))
  return {
    async get(name: string) {
      await handOver()
      return cookieJar.get(name)
    },
    async set(name: string, value: string | object) {
      await handOver()
      await cookieJar.set(name, value)
    },
  }
}
