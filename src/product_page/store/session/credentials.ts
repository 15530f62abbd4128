import { customerNow } from '../../../core/session'
import type { ProductState } from '../productState'

/** Who acts on the page: empty texts for nobody, and while the page still knows another customer than the app. */
export function credentialsOf({ session, configuration }: Pick<ProductState, 'session' | 'configuration'>) {
  const { cookies } = session
  const isCurrent = cookies['customer.id'] === customerNow()
  return {
    customerId: (isCurrent && cookies['customer.id']) || '',
    token: (isCurrent && cookies['customer.api.token']) || '',
    nickname: isCurrent ? cookies[`${configuration.brandNick}Nick`] : undefined,
  }
}
