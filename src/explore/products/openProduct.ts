import { openDeeplink } from '../../core/links'
import { address, setQuery, withQuery, type Query } from '../../platform/address'
import { osName } from '../../platform/os'
import type { ExploreProduct } from '../store/records'

/** Opens the shell's product page at the feed's seller. "name=value" texts say where the product was picked. */
export function openProductPage(
  brand: string | undefined,
  { prodId, partnerId }: Pick<ExploreProduct, 'prodId' | 'partnerId'>,
  parameters: readonly string[] = [],
) {
  const picked: Query = Object.fromEntries(
    parameters.map((parameter) => {
      const [name = '', ...value] = parameter.split('=')
      return [name, value.join('=')]
    }),
  )
  const link = withQuery(`${brand}://produto/${address`${prodId}`}`, picked)
  const more = { ...(partnerId && { sellerId: partnerId }), ...(osName === 'ios' && { dismiss: 'false' }) }
  return openDeeplink(setQuery(link, more))
}
