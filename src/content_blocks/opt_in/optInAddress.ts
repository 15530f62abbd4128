import { brandKeys, brandNames, hostOf } from '../../core/brand'

/** Where a brand's marketing service signs e-mail addresses up, unless the remote configuration names another place. */
export function optInAddress(brandName: string) {
  const brand = brandKeys.find((key) => brandNames[key] === brandName) ?? 'ovra'
  return `${globalThis.configManager.getProp('optInService', 'endpoint', hostOf('apps', brand))}/responsys/cr.php`
}
