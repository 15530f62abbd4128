import build from './buildSettings.json'

const addresses = new Map(Object.entries(build.addresses))

/** Where a brand's marketing service signs e-mail addresses up, unless the remote configuration names another place. */
export function optInAddress(brandName: string) {
  const own = addresses.get(brandName) ?? build.addresses.ovrana
  return `${globalThis.configManager.getProp('optInService', 'endpoint', own)}/responsys/cr.php`
}
