import { address, encodeValue } from '../../platform/address'
import type { Cookies, PageLocation } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { fetchJSON } from '../requests/requests'
import { findSISById } from '../product/storeInStore'
import type { Breadcrumb } from '../product/categories'
import { slugify } from '../product/slugify'

export type PublishedBlock = { readonly type?: string; readonly bannerTitle?: string }
/** What editors publish at a position of the page. */
export type Publication = { readonly position?: string; readonly component?: PublishedBlock }

export type PublicationRequest = {
  configuration: ProductConfiguration
  product: { readonly id: string; readonly category?: { readonly breadcrumb?: Breadcrumb } | null }
  location?: PageLocation
  cookies?: Cookies
  hasSegment?: boolean
}
type At = { position: string; authorName?: string }

/** The address of a position's publication. The segments' cookie is already encoded. */
export function getTessikURL(request: PublicationRequest & At) {
  const { configuration, product, location, cookies = {}, position, hasSegment, authorName } = request
  const device = getDeviceType(cookies.qarvDevice)
  const sitePage = formatSitePage({ configuration, breadcrumb: product.category?.breadcrumb, location })
  const term = encodeValue(authorName || product.id)
  const segment = (hasSegment && cookies.qarvcrmts) || ''
  const place = address`/publication/${device}/${position}/`
  const query = `s_term=${term}&segment=${segment}&c_finance=${encodeValue(cookies.c_finance ?? '')}`
  return `${configuration.endpoints.tessik}${place}${sitePage}?${query}`
}

type SitePage = Pick<PublicationRequest, 'configuration' | 'location'> & { breadcrumb?: Breadcrumb }
/** The path of the site's page about the product, below its categories or the seller's store within the shop. */
export function formatSitePage({ configuration, breadcrumb = [], location }: SitePage) {
  const seller = findSISById(configuration, location?.query?.sellerId)
  const names = seller ? [seller.name] : breadcrumb.map(({ name }) => name ?? '').reverse()
  return [configuration.brandNameLower, 'produto', ...names.map(slugify)].join('/')
}

/** Requests one publication; empty if the request fails. */
export async function fetchPublication(request: PublicationRequest & At): Promise<Publication> {
  try {
    const { body } = await fetchJSON<Publication | ''>(getTessikURL(request))
    return body || {}
  } catch {
    return {}
  }
}

/** Requests the publication at each position. */
export const getTessikPublications = ({
  positions,
  ...request
}: PublicationRequest & { positions: readonly string[] }) =>
  positions.map((position) => fetchPublication({ ...request, position }))

/** The publications by position. A later one replaces an earlier one. */
export const normalizePublications = <Published extends Publication>(publications: readonly Published[]) =>
  Object.fromEntries(
    publications.flatMap((one): [string, Published][] => (one.position ? [[one.position, one]] : [])),
  )

export const getTessikComponentByType = <Block extends PublishedBlock>(
  type: string,
  components: readonly Block[] = [],
) => components.find((component) => component.type === type)

/** The device type in requests. Only the web edition reads it from the cookie. */
export const getDeviceType = (_cookie?: string) => 'app'
