import { brandNames, type BrandKey } from '../../brand'
import hosts from './hosts.json'

export type Hosts = Readonly<Record<keyof typeof hosts, string>>

/** Where a brand's back ends are reached as long as neither the shell nor the remote configuration names another place. */
export const hostsOf = (brand: BrandKey) =>
  JSON.parse(JSON.stringify(hosts).replaceAll('{{brand}}', brandNames[brand])) as Hosts
