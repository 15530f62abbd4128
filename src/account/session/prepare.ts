import { currentCustomer } from '../../core/session'
import { AppContext } from '../../core/shell'
import { AccountEnvironment } from './AccountEnvironment'
import type { AccountConfigs, AccountScreenConfig } from './AccountConfigs'

/** The settings with the customer's session and a fresh token. Without either of them a screen can't load. */
export async function prepare(configs: AccountConfigs | undefined): Promise<AccountScreenConfig> {
  if (!configs) throw new Error('Minha conta sem configuração')
  const { customerId, token } = (AccountEnvironment.isHomolog && configs.credentials) || (await askShell())
  if (!customerId || !token.trim()) throw new Error('Minha conta sem cliente')
  return { ...configs, credentials: { customerId, token }, headers: { token } }
}

async function askShell() {
  const { customerId, token } = await currentCustomer()
  return { customerId, token: (await AppContext.getToken(true)) || token }
}
