import { address } from '../../platform/address'
import type { PageLocation } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { fetchJSON } from '../requests/requests'
import { readPlaceOnSite } from './readComposition'

/** Tells that another page takes the place of the one asked for. */
class RedirectError extends Error {
  constructor(
    message: string,
    readonly status: number,
    readonly redirectLocation: string,
  ) {
    super(message)
  }
}

/** The page that takes the place of a product that is gone; any other failure stays one. */
export function placeInstead(failure: unknown) {
  if (failure instanceof RedirectError) return failure.redirectLocation
  throw failure
}

/** Finds where to go in place of a product that is gone; always fails, with that page. */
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

/** The page of further offers needs a SKU; without one, it fails with the product's page. */
export function validateMoreOffersParams({ id }: { id: string }, { query = {} }: PageLocation) {
  if (query.productSku || query.codItemFusion) return
  throw new RedirectError('Missing productSku and/or codItemFusion parameters', 302, `/produto/${id}`)
}
