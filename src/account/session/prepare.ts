import { currentCustomer } from '../../core/session'
import { AppContext } from '../../core/shell'
import type { AccountConfigs, AccountScreenConfig } from './AccountConfigs'

/** The settings with the customer's session and a fresh token. Without either of them a screen can't load. */
export async function prepare(configs: AccountConfigs | undefined): Promise<AccountScreenConfig> {
  if (!configs) throw new Error('Minha conta sem configuração')
  const { customerId, token: known } = await currentCustomer()
  const token = (await AppContext.getToken(true)) || known
  if (!customerId || !token.trim()) throw new Error('Minha conta sem cliente')
  return { ...configs, credentials: { customerId, token }, headers: { token } }
}
