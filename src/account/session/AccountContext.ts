import { useRoute } from '@react-navigation/native'
import { createContext, useContext } from 'react'
import type { AccountLink } from '../routeOf'
import type { AccountConfigs, AccountScreenConfig } from './AccountConfigs'

/** The properties that the shell passes to the account, with what the link asks of the first screen. */
export type AccountProperties = {
  configs?: AccountConfigs
  deepLink?: AccountLink
  orderId?: string
  showVoucher?: boolean
  href?: string
  /** Set while nobody is logged in: a visitor opened the account, or its customer has logged out. */
  login?: 'at opening' | 'after logout'
  /** The address of the test mode's settings, if not the build's own. */
  testModeUrl?: string
}
/** Settings and customer of the test mode, which each screen passes on to the next. */
export type TestSession = { configs?: AccountConfigs; credentials?: AccountScreenConfig['credentials'] }

export const AccountContext = createContext<AccountProperties>({})

export function useAccount(): AccountProperties & { testSession?: TestSession } {
  const account = useContext(AccountContext)
  const { configs, credentials } = (useRoute().params ?? {}) as TestSession
  if (!configs) return account
  return { ...account, configs: { ...configs, credentials }, testSession: { configs, credentials } }
}
