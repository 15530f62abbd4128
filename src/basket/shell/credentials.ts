import { orElse } from '../../core/failures'
import { getIntegrationManager } from './integrationManager'

const nobody = { customerId: '', token: '' }

/** Who is logged in; empty texts when nobody is. Rejects when the shell fails. */
export async function getUserCredentials() {
  const known = await getIntegrationManager().getAppContext().getCredentials()
  return { customerId: known?.customerId || '', token: known?.token || '' }
}

/** The same, but if the shell fails, nobody counts as logged in. */
export const getCredentials = () => orElse('getCredentials', nobody, getUserCredentials)

/** The id of the shell's cart. There is none before the first product. */
export const getCartId = async () => getIntegrationManager().getCartManager().getCartId()

export const getCustomerAndCart = async () => ({ ...(await getCredentials()), cartId: await getCartId() })

export const requestLogin = async () => getIntegrationManager().getNativeNavigation().requestLogin('CHECKOUT')
