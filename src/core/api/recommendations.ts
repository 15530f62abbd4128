/*
 * Asks a vendor for recommended products to fill the shelves of a page. The service gathers the
 * visitor's context and segments, derives the placements from the page type and its blocks, and
 * hands them to the client, which picks the address and sends the request. The reply is read field
 * by field before callers see it. Failures along the way are logged and returned as errors instead
 * of being thrown, so callers test for `placements`. Clicks on advertised products are reported
 * separately, without waiting for an answer.
 */
import { osName } from '../../platform/os'
import { fieldsOf, listOf, readText } from '../answers'
import { asError, logFailure, type Missing } from '../failures'
import { AppContext } from '../shell'
import { addAdsInfoToProductCells, getQueryParams, readAds } from './adsInfo'
import { sendBeacon } from './beacon'
import { backEnd } from './http/backEnd'
import { HttpClientFactory } from './http/HttpClientFactory'
import type { AdsInfo, ProductCellRecord } from './productCell'
import type { Publication } from './publishedContent'
import { UserSegmentService } from './segments'

/**
 * The part of the query that depends on the page and visitor. The client adds its own key and the
 * strategy flag.
 */
type Wanted = {
  apiKey?: string
  placements: string
  userAttribute: string
  sessionId?: string
  userId?: string
  rid?: string
  sgs: string
  returnMinimalRecItemData: boolean
}

type HomeSettings = {
  recommendationsHomePlacements?: string
  /** Other placements for customers of a segment. */
  recommendationsHomeSegments?: Record<string, string>
}

/** Shelves of recommended products, one for each placement of the page. */
export type Recommendations = {
  placements?: {
    placement: string
    strategyName?: string
    strategyMessage?: string
    recommendedProducts?: AdsInfo[]
  }[]
}

const readRecommendations = fieldsOf<Recommendations>({
  placements: listOf({
    placement: readText,
    strategyName: readText,
    strategyMessage: readText,
    recommendedProducts: readAds,
  }),
})

/** The vendor that recommends products. */
export class RichRelevanceApiClient {
  private readonly recommendations

  constructor(path: string) {
    this.recommendations = backEnd(`${path}/richRelevanceApiClient`)
  }

  /**
   * Gives null when switched off and rejects when the configuration has no `extras` or the request
   * fails; the service turns each of these into a returned error.
   */
  async fetchRecommendations(wanted: Wanted) {
    const { enabled, apiKey, endpoint = '', extras } = this.recommendations.config
    if (!enabled) {
      console.warn('>>>>> Recommendations Service is DISABLED. NOT fetching recommendations. <<<<<')
      return null
    }
    if (!extras) throw new Error('Recomendações sem configuração')
    const { ruvakApiPlacementPrefix: prefix, ruvakApiBaseUrl } = extras as Record<string, string>
    // An empty prefix must be ruled out first, because every text includes the empty one. With
    // prefix "ruvak", "ruvak.rr1" goes to `ruvakApiBaseUrl`; if that is not configured, the
    // request falls back to `endpoint`. One match among joined placements sends the whole request
    // there.
    const baseURL = (prefix && wanted.placements.includes(prefix) && ruvakApiBaseUrl) || endpoint
    // Two keys are in play: `wanted.apiKey` comes from the service's configuration, while the
    // client's own `apiKey` serves both for the basic authentication and as `apiClientKey`.
    return HttpClientFactory.getClientWithBasicAuth(baseURL, apiKey).get(
      '/rrserver/api/rrPlatform/recsForPlacements',
      { ...wanted, includeStrategyData: true, apiClientKey: apiKey },
    )
  }

  trackAdsProductClick(url: string) {
    // Not awaited, so a slow or failed report doesn't hold up the click.
    void sendBeacon('get', url, '>> Não foi possível fazer marcacao deste produto na Rich Relevance ==>')
  }
}

/** Recommended products for the shelves of a page. */
export class RichRelevanceService {
  readonly addAdsInfoToProductCells = addAdsInfoToProductCells
  readonly getQueryParams = getQueryParams
  private readonly config
  private readonly client: RichRelevanceApiClient
  private readonly segments: UserSegmentService

  /**
   * The client's settings are looked up below the service's own path, so both depend on the
   * screen's name.
   */
  constructor(screen: string) {
    const path = `${screen}/richRelevanceService`
    this.config = globalThis.configManager.getConfigByPath(path)
    this.client = new RichRelevanceApiClient(path)
    this.segments = new UserSegmentService(screen)
  }

  /** The shelves of a page's blocks. If the request fails, gives the error instead, which has no `placements`. */
  async fetchRecommendations(
    pageType: string,
    items?: Publication[] | null,
  ): Promise<Recommendations | Missing<Recommendations, Error> | null> {
    // Without blocks there are no shelves to fill, so neither context nor segments are fetched.
    if (!items?.length) return null
    try {
      const context = await AppContext.getQarvContext()
      // Null if the segments took too long; the request then goes out with an empty `sgs`, and the
      // home uses its general placements.
      const segments = await this.segments.getSegments()
      const reply = await this.client.fetchRecommendations({
        apiKey: this.config.apiKey,
        placements: this.placements(pageType, items, segments),
        userAttribute: `device:app-${osName}`,
        sessionId: context?.c_qarvSid,
        userId: context?.c_qarvUid,
        rid: context?.c_qarvRegion,
        sgs: RichRelevanceService.setupSegmentsString(segments),
        returnMinimalRecItemData: true,
      })
      // Sends a switched-off vendor down the same path as a failed request, so callers handle a
      // single kind of absence.
      if (!reply) throw new Error('Recomendações desligadas')
      return readRecommendations(reply.data)
    } catch (failure) {
      logFailure('fetchRecommendations error: ', failure)
      return asError(failure)
    }
  }

  /** The home's placements. Those configured for a segment of the customer win; of several segments, the last one's. */
  getPlacementStringForHome(segments?: string | null) {
    const { recommendationsHomePlacements = '', recommendationsHomeSegments = {} } = (this.config.extras ??
      {}) as HomeSettings
    // "Last" refers to the order of the configuration, not of the customer's list: with `s-casa`
    // configured before `s-eletro`, the segments "s-eletro,s-casa" still give the placements of
    // `s-eletro`.
    const [, placements] =
      Object.entries(recommendationsHomeSegments).findLast(([segment]) => segments?.includes(segment)) ?? []
    return placements ?? recommendationsHomePlacements
  }

  trackAdsProductClick({ adsInfo }: Pick<ProductCellRecord, 'adsInfo'>) {
    if (adsInfo?.clickTrackingURL) this.client.trackAdsProductClick(adsInfo.clickTrackingURL)
    else console.warn('>> Chamando trackAdsProductClick para um produto que não possui Ads Tracking Url')
  }

  static setupPlacementPrefix(pageType: string) {
    return pageType === 'home' || pageType === 'category' ? `${pageType}_page` : ''
  }

  /** Segments as the vendor reads them: "abc=,def" is "ABC:ABC|DEF:DEF". */
  static setupSegmentsString(segments?: string | null) {
    if (!segments) return ''
    return segments
      .split(',')
      .map((segment) => segment.replace('=', '').toUpperCase())
      .map((segment) => `${segment}:${segment}`)
      .join('|')
  }

  /**
   * Builds the list of placements, joined by "|". Two blocks on a category page give
   * "category_page.rr1|category_page.rr2"; page types without a prefix give ".rr1|.rr2".
   */
  private placements(pageType: string, items: Publication[], segments?: string | null) {
    if (pageType === 'home') return this.getPlacementStringForHome(segments)
    // A hotsite asks for one placement only, whatever the number of blocks; an empty `placementId`
    // counts as none.
    if (pageType === 'hotsite') return items[0]?.component?.placementId || '.rr1'
    const prefix = RichRelevanceService.setupPlacementPrefix(pageType)
    return items.map((_item, index) => `${prefix}.rr${index + 1}`).join('|')
  }
}
