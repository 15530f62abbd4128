import type { PersonKey } from '../../backends/people'
import type { BrandKey } from '../../src/core/brand'

/** What a device page is asked to show, from its address. */
export function readParameters(search: string) {
  const given = new URLSearchParams(search)
  return {
    brand: (given.get('brand') ?? 'pilo') as BrandKey,
    screen: given.get('screen') ?? 'Home',
    props: JSON.parse(given.get('props') ?? '{}') as object,
    customer: (given.get('customer') ?? undefined) as PersonKey | undefined,
    world: given.get('world') ?? 'preview',
    now: given.get('now'),
  }
}
