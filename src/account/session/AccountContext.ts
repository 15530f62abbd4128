import { useRoute } from '@react-navigation/native'
import { createContext, useContext } from 'react'
import type { AccountLink } from '../routeOf'
import type { AccountConfigs, AccountScreenConfig } from './AccountConfigs'

/** What the shell hands the account, with what its link asks of the first screen. */
export type AccountProperties = {
  configs?: AccountConfigs
  deepLink?: AccountLink
  orderId?: string
  showVoucher?: boolean
  href?: string
  /** Nobody is logged in: whether a login is still to be asked for, or was declined. */
  login?: 'due' | 'declined'
  /** Where the test mode finds its settings, when not at the build's address. */
  testModeUrl?: string
}
/** Settings and customer of the test mode: each screen hands them on to the next. */
export type TestSession = { configs?: AccountConfigs; credentials?: AccountScreenConfig['credentials'] }

export const AccountContext = createContext<AccountProperties>({})

export function useAccount(): AccountProperties & { testSession?: TestSession } {
  const account = useContext(AccountContext)
  const { configs, credentials } = (useRoute().params ?? {}) as TestSession
  if (!configs) return account
  return { ...account, configs: { ...configs, credentials }, testSession: { configs, credentials } }
}
