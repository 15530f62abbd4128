/*
 * Fetches what editors publish and prepares it for the screens. TessikApiClient builds the paths
 * and sends the requests; TessikService picks path and query from its configuration, the visitor's
 * segments and the site path, and has readPublication or readPublications read the published
 * content. Pages of publications go through readPage, which also reports them to the event
 * collector without holding up the caller. Failures mostly end in an empty value through orElse,
 * but the home throws and the menu gives the reply.
 */
import type { Query } from '../../platform/address'
import { BrandManager } from '../brand'
import { extrasOf } from '../config'
import { logFailure, orElse } from '../failures'
import { AppContext, callShell } from '../shell'
import { formatComponentsToArray } from './contentLog'
import { VorlaService } from './events'
import { FirstLaunchService } from './firstLaunch'
import { backEnd } from './http/backEnd'
import { orReply } from './http/orReply'
import { menuItems, type MenuSection } from './menuItems'
import { setupEndpoint } from './publicationPath'
import { inSlots, type PagePublications, type Publication } from './publishedContent'
import { readPublication, readPublications } from './readPublished'
import { keepAllowed, UserSegmentService } from './segments'
import type { SlugResult } from './slugs'

type ContentSettings = {
  indexedPublicationKeys?: string[]
  homeSitePage?: string
  tvOfferSitepage?: string
  kelmOfferPublicationPath?: string
  sendTessikLogToStreams?: boolean
}
type MenuPublication = { publication?: Publication; menuItems?: MenuSection[]; status?: number }

const firstLaunchCoupon = 'cupomtop/ovrana/home_app_v2/cupom_app_novo'

/** The back end that holds what the shop's editors publish. */
export class TessikApiClient {
  private readonly content

  constructor(path: string) {
    this.content = backEnd(`${path}/tessikApiClient`)
  }

  getHttpClient() {
    return this.content.context()
  }

  fetchPage(path = '') {
    return this.getHttpClient().get<SlugResult>(`/tessik-api/page/${BrandManager.brandName}/${path}`)
  }

  fetchPublications(path = '', query?: Query) {
    const page = `/tessik-api/publications/app/${BrandManager.brandName}/${path}`
    return this.getHttpClient().get<PagePublications>(page, query)
  }

  fetchPublication(path: string) {
    return this.getHttpClient().get<Publication>(`/tessik-api/publication/app/${path}`)
  }
}

/** What editors publish: the home, campaign and category pages, the menu, the first-launch coupon. */
export class TessikService {
  private readonly config
  private readonly client: TessikApiClient
  private readonly segments: UserSegmentService
  private readonly events: VorlaService

  constructor(screen: string) {
    const path = `${screen}/tessikService`
    this.config = globalThis.configManager.getConfigByPath(path)
    this.client = new TessikApiClient(path)
    this.segments = new UserSegmentService(screen)
    this.events = new VorlaService(screen)
  }

  fetchPublications(path?: string, query?: Query) {
    return orElse<PagePublications, never[]>('fetchPublications error - path: ', [], () =>
      this.readPage(path, query),
    )
  }

  fetchPublication(path: string) {
    return orElse('fetchPublication error - path: ', null, async () => {
      const { data } = await this.client.fetchPublication(path)
      return data && readPublication(data)
    })
  }

  /** The home's publications in their order. The home can't open without them, so a failure is thrown. */
  async fetchHomePublications() {
    try {
      const { homeSitePage } = this.settings()
      // Segments and region are awaited one after the other before the page is asked for, because
      // both go into its query.
      const segment = await this.segments.getSegments()
      const region = await callShell('ShellEventManager', 'getCustomRegion')
      // An empty text becomes undefined, so that the parameter is left out of the query.
      const query = { segment: segment || undefined, c_customRegion: region || undefined }
      return this.sortPublications(await this.readPage(homeSitePage, query))
    } catch (failure) {
      logFailure('fetchHomePublications error - ', failure)
      // The original failure stays reachable as the cause.
      throw new Error(undefined, { cause: failure })
    }
  }

  fetchPage(sitePath: string | undefined, categoryType: string, slug?: SlugResult) {
    return orElse('fetchPage error - ', null, async () => {
      if (!sitePath) return null
      const { data } = await this.client.fetchPage(setupEndpoint(sitePath, categoryType, slug))
      return data
    })
  }

  fetchHotsitePublications(sitePath: string | undefined, categoryType: string, slug?: SlugResult) {
    return orElse('fetchHotsitePublications error - ', null, async () => {
      // Checked first, so that a missing path costs neither a request for segments nor one for the
      // page.
      if (!sitePath) return null
      const segment = (await this.segments.getSegments()) || undefined
      return this.readPage(setupEndpoint(sitePath, categoryType, slug), { segment })
    })
  }

  /**
   * Being async turns a missing configuration into a rejected promise; settings() runs before
   * fetchPublications is entered, so the empty fallback there doesn't cover that failure.
   */
  async fetchTvOfferPublications() {
    return this.fetchPublications(this.settings().tvOfferSitepage)
  }

  async fetchKelmOfferPublications() {
    return this.fetchPublication(this.settings().kelmOfferPublicationPath ?? '')
  }

  /** The department menu; when it can't be had, the back end's reply without `menuItems`. */
  fetchMenuPublication(): Promise<MenuPublication | undefined> {
    return orReply('fetchMenuPublication error - ', async () => {
      const { data } = await this.client.fetchPublication('menu/sorvin')
      const publication = readPublication(data)
      return { publication, menuItems: menuItems(publication) }
    })
  }

  fetchFirstLaunchCoupon() {
    return orElse('fetchFirstLaunchCoupon error - ', null, async () => {
      // A no here spares the request for the coupon.
      if (!(await FirstLaunchService.canShowFirstLaunchCoupon())) return null
      // The configuration may name another publication; the built-in path stands in when it names
      // none.
      const { publication = firstLaunchCoupon } = extrasOf<{ publication: string }>('firstLaunchCoupon')
      const { data } = await this.client.fetchPublication(publication)
      // The raw component is tested before the publication is read. An answer that isn't a
      // first-launch coupon gives null, the same as a failure.
      return FirstLaunchService.isFirstLaunchCoupon(data.component) ? readPublication(data) : null
    })
  }

  /** The visitor's segments that editors may publish for. */
  getAdobeTessikAllowedSegments() {
    return orElse('getAllowedSegments error: ', null, async () => {
      const segments = await AppContext.getAdobeSegments()
      if (!segments) return null
      const audience = await callShell('AppConfig', 'getConfigByName', 'audience_manager')
      return keepAllowed(segments, (audience?.extras?.tessik_allowed_segments as string) ?? '')
    })
  }

  /** A page's publications in the order of the configured slots. */
  sortPublications(page: PagePublications | null | undefined) {
    // Slots without a publication are skipped, and publications outside the configured slots are
    // dropped; without configured slots the result is empty.
    return page ? inSlots(page, this.settings().indexedPublicationKeys ?? []) : []
  }

  /** Loads a page, and reports its content to the event collector. */
  private async readPage(path?: string, query?: Query) {
    const { data } = await this.client.fetchPublications(path, query)
    // Thrown so that an empty answer takes the same way as a failed request: an empty list from
    // fetchPublications, null from fetchHotsitePublications, an error from fetchHomePublications.
    if (!data) throw new Error('Página sem conteúdo')
    const page = readPublications(data)
    // Not awaited, so a slow report doesn't delay the page; its failures end in orElse.
    void this.sendTessikLogEvent(path, page)
    return page
  }

  private sendTessikLogEvent(path = '', page: PagePublications) {
    return orElse('sendTessikLogEvent error - ', undefined, async () => {
      // Read inside orElse because nobody awaits this promise: a missing configuration must not
      // surface as an unhandled rejection.
      if (!this.settings().sendTessikLogToStreams) return
      await this.events.postTessikLogEvent(path, formatComponentsToArray(page))
    })
  }

  private settings() {
    // Checked on use rather than in the constructor, so a service without configuration can still
    // load content by an explicit path.
    if (!this.config.extras) throw new Error('Publicações sem configuração')
    return this.config.extras as ContentSettings
  }
}
