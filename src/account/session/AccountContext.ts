import { createContext, useContext } from 'react'
import type { AccountLink } from '../routeOf'
import type { AccountConfigs } from './AccountConfigs'

/** What the shell hands the account, with what its link asks of the first screen. */
export type AccountProperties = {
  configs?: AccountConfigs
  deepLink?: AccountLink
  orderId?: string
  showVoucher?: boolean
  href?: string
}

export const AccountContext = createContext<AccountProperties>({})
export const useAccount = () => useContext(AccountContext)
