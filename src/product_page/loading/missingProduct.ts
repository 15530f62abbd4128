import { address } from '../../platform/address'
import type { PageLocation } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { fetchJSON } from '../requests/requests'
import { readPlaceOnSite } from './readComposition'

/** Thrown when another page replaces the requested one. */
class RedirectError extends Error {
  constructor(
    message: string,
    readonly status: number,
    readonly redirectLocation: string,
  ) {
    super(message)
  }
}

/** The path of the page that replaces a missing product. Other failures are thrown again. */
export function placeInstead(failure: unknown) {
  if (failure instanceof RedirectError) return failure.redirectLocation
  throw failure
}

/** Looks up the page that replaces a missing product. Always rejects: with the redirect there. */
export async function checkVelkor(productId: string, { endpoints }: ProductConfiguration): Promise<never> {
  const url = endpoints.velkor + address`${productId}`
  const known = await fetchJSON<unknown>(url).then(
    ({ body }) => readPlaceOnSite(body),
    () => undefined,
  )
  if (!known) throw new RedirectError('Erro no velkor: Redirecionando...', 301, '/')
  const place = known.breadcrumb?.[0]?.url ?? '/'
  throw new RedirectError('Produto não encontrado: Redirecionando...', 301, place)
}

/** Throws a redirect to the product's page when the page of further offers is opened without a SKU. */
export function validateMoreOffersParams({ id }: { id: string }, { query = {} }: PageLocation) {
  if (query.productSku || query.codItemFusion) return
  throw new RedirectError('Missing productSku and/or codItemFusion parameters', 302, `/produto/${id}`)
}
