import type { PersonKey } from '../../backends/people'
import type { BrandKey } from '../../src/core/brand'
import type { BasketChoice } from '../shell/basketSettings'

/** What a device page is asked to show, from its address. */
export function readParameters(search: string) {
  const given = new URLSearchParams(search)
  return {
    brand: (given.get('brand') ?? 'pilo') as BrandKey,
    screen: given.get('screen') ?? 'Home',
    /** Without any, the shell opens the screen with properties of its own choice. */
    props: given.has('props') ? (JSON.parse(given.get('props')!) as object) : undefined,
    customer: (given.get('customer') ?? undefined) as PersonKey | undefined,
    basket: (given.get('basket') ?? undefined) as BasketChoice | undefined,
    world: given.get('world') ?? 'preview',
    // If the address isn't encoded, the plus of the time zone arrives as a space.
    now: given.get('now')?.replace(/(T.*) /, '$1+'),
  }
}
