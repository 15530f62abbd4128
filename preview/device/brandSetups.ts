import { imageServers, type BrandKey } from '../../src/core/brand'
import type { BrandSetup } from '../../src/host'

// The simulated back ends hold the pictures that an app fetches, so that the preview needs no internet.
imageServers.ovra = `${location.origin}/pictures`
imageServers.logos = `${location.origin}/pictures/logos/${new URLSearchParams(location.search).get('brand') ?? 'pilo'}`

/** The phone's build holds one brand; the preview loads the one that it is asked for. */
export const brandSetups: Record<BrandKey, () => Promise<{ brandSetup: BrandSetup }>> = {
  ovra: () => import('../../src/host/brands/ovra'),
  teka: () => import('../../src/host/brands/teka'),
  pilo: () => import('../../src/host/brands/pilo'),
  vrun: () => import('../../src/host/brands/vrun'),
}
