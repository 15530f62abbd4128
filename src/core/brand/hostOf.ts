import { BrandManager } from './BrandManager'
import { brandNames, type BrandKey } from './brands'
import hosts from './hosts.json'

export type HostName = keyof typeof hosts

/** Where a back end of a brand is reached as long as neither the shell nor the remote configuration names another place. */
export const hostOf = (name: HostName, brand: BrandKey = BrandManager.brand) =>
  hosts[name].replace('{{brand}}', brandNames[brand])
