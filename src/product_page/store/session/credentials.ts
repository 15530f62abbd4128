import { customerNow } from '../../../core/session'
import type { ProductState } from '../productState'

/**
 * The current customer's credentials. They are empty for visitors, and until the page has followed a change of
 * customer.
 */
export function credentialsOf({ session, configuration }: Pick<ProductState, 'session' | 'configuration'>) {
  const { cookies } = session
  const isCurrent = cookies['customer.id'] === customerNow()
  return {
    customerId: (isCurrent && cookies['customer.id']) || '',
    token: (isCurrent && cookies['customer.api.token']) || '',
    nickname: isCurrent ? cookies[`${configuration.brandNick}Nick`] : undefined,
  }
}
