import type { ProductState } from '../productState'

/** Who acts on the page: empty texts for nobody. What the shell told last holds, and nothing from an earlier login. */
export function credentialsOf({ session, configuration }: Pick<ProductState, 'session' | 'configuration'>) {
  const { cookies } = session
  return {
    customerId: cookies['customer.id'] ?? '',
    token: cookies['customer.api.token'] ?? '',
    nickname: cookies[`${configuration.brandNick}Nick`],
  }
}
