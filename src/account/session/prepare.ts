import { renewedCustomer } from '../../core/session'
import { AccountEnvironment } from './AccountEnvironment'
import type { AccountConfigs, AccountScreenConfig } from './AccountConfigs'

/** The settings with the customer's session, by default with a renewed token. Rejects if either is missing. */
export async function prepare(
  configs: AccountConfigs | undefined,
  askSession = renewedCustomer,
): Promise<AccountScreenConfig> {
  if (!configs) throw new Error('Minha conta sem configuração')
  const { customerId, token } = (AccountEnvironment.isHomolog && configs.credentials) || (await askSession())
  if (!customerId || !token.trim()) throw new Error('Minha conta sem cliente')
  return { ...configs, credentials: { customerId, token }, headers: { token } }
}
