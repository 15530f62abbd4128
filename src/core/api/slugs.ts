import { BrandManager } from '../brand'
import { addQueryParam, extractHotsiteURL } from '../links'
import { getVesmerType } from '../listing_rules'
import { backEnd } from './http/backEnd'
import { orReply } from './http/orReply'

type PageFilter = { id: string; value: string; fixed?: boolean; hidden?: boolean }

/** The page at a path of the site. */
export type SlugResult = {
  type?: string
  id?: string
  name?: string
  url?: string
  /** The term of a search page. */
  content?: string
  seo?: { canonical?: string; h1?: string }
  breadcrumb?: { id: string; name: string }[]
  redirectTo?: string
  /** Which back end's index holds the page's products. */
  source?: string
  /** Filters that the page sets for its listing. */
  filters?: PageFilter[]
  aggregations?: { aggregationType?: string; description?: string }[]
  /** Only in a failed reply: 404 if there is no page at the path. */
  status?: number
  [field: string]: unknown
}

/** The back end that knows the paths of the site. */
export class VelkorApiClient {
  private readonly paths

  constructor(path: string) {
    this.paths = backEnd(`${path}/velkorApiClient`)
  }

  fetchSlug(path: string, skipRedirect = true) {
    const slug = `/slug/${BrandManager.brandName}/url/${path}`
    return this.paths
      .context()
      .get<SlugResult>(skipRedirect ? addQueryParam(slug, 'options', '{"skipRedirect": true}') : slug)
  }
}

/** Finds out what a link of the site shows. */
export class VelkorService {
  private readonly client: VelkorApiClient

  constructor(screen: string) {
    this.client = new VelkorApiClient(`${screen}/velkorService`)
  }

  /** The page at a link; a failure gives the back end's reply, whose `status` tells why. */
  fetchSlug(link: string, skipRedirect = true): Promise<SlugResult | undefined> {
    return orReply('fetchSlug error - ', async () => {
      const path = extractHotsiteURL(setupVesmer(link)).replace(/^\//, '')
      const { data } = await this.client.fetchSlug(path, skipRedirect)
      return data
    })
  }
}

/** Adds the search source to a link, if its part of the site has its own. */
function setupVesmer(link: string) {
  const source = getVesmerType(link)
  return source ? `${link}${link.includes('?') ? '&' : '?'}source=${source}` : link
}
