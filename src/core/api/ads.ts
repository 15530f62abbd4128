/*
 * Fetches sponsored products and banners for a page and reports their views and clicks. The
 * service picks a placement from its settings, the client asks the back end for it, and the
 * readers reduce the answer to known types before it is used. For the home, a second request
 * fetches the product cells, and each ad is attached to the cell with its id. Failed requests
 * become empty results, but missing settings throw. Beacons are sent without waiting for them.
 */
import { fieldsOf, listOf, readRecord, readText } from '../answers'
import { BrandManager } from '../brand'
import { orElse } from '../failures'
import { AppContext } from '../shell'
import { addAdsInfoToProductCells, getQueryParams, readAds } from './adsInfo'
import { sendBeacon } from './beacon'
import { backEnd } from './http/backEnd'
import { BFFApiClient } from './offers'
import type { AdsInfo, ProductCellRecord } from './productCell'
import type { SlugResult } from './slugs'

/**
 * `placements` is JSON text here, such as {"home_app":{}}, whereas the banner request passes an
 * object.
 */
type Wanted = { placements: string; referer?: string; size?: number; term?: string; category_id?: string }
type Placement = { title?: string; products?: AdsInfo[] }
type Slot = { title?: string; ratio?: string | number }
type AdsSettings = {
  homePlacement: string
  homeProductLimit?: number
  homeReferer?: string
  isAdsCategoryEnabled?: boolean
  categoryPlacement: string
  categoryProductLimit?: number
  isAdsSearchEnabled?: boolean
  searchPlacement: string
  searchProductLimit?: number
}

/** A sponsored banner and the beacons that count its views and presses. */
export type MediaDisplay = {
  id: string
  imageUrl?: string
  navigationUrl?: string
  impressionBeacon?: string
  clickBeacon?: string
}
type Displays = { displays?: MediaDisplay[] }

/** The back end that decides which ads a page shows. */
export class QarvAdsApiClient {
  private readonly ads

  constructor(path: string) {
    this.ads = backEnd(`${path}/qarvAdsApiClient`)
  }

  /**
   * The user's id is looked up for each request, so a change of user takes effect without a new
   * client.
   */
  async getAdsByPlacements(wanted: Wanted) {
    const userId = await AppContext.getUserId()
    return this.ads.context().get(`/ads/${BrandManager.brandName}`, { userId, ...wanted })
  }

  getMediaDisplay(wanted: { placements: object; context?: string }) {
    return this.ads.context().get(`/ads/${BrandManager.brandName}`, wanted)
  }

  trackAdsProductClick(url: string) {
    return sendBeacon('get', url, '>> Não foi possível fazer marcacao deste produto no Qarv Ads ==>')
  }

  trackAdsMediaDisplay(url: string) {
    return sendBeacon('post', url, '>> Não foi possível fazer marcacao deste media display no Qarv Ads ==>')
  }
}

/**
 * No needed field is named, so a banner is kept as long as one field is left after reading.
 */
const readDisplays = fieldsOf<Displays>({
  displays: listOf<MediaDisplay>({
    id: readText,
    imageUrl: readText,
    navigationUrl: readText,
    impressionBeacon: readText,
    clickBeacon: readText,
  }),
})
/**
 * An unreadable title is left out, and products that aren't a list become an empty one.
 */
const readPlacement = fieldsOf<Placement>({ title: readText, products: readAds })

/** Sponsored products and banners. */
export class QarvAdsService {
  readonly addAdsInfoToProductCells = addAdsInfoToProductCells
  readonly getQueryParams = getQueryParams
  private readonly config
  private readonly client: QarvAdsApiClient
  private readonly cells: BFFApiClient

  /**
   * The path names this service under its screen, and both clients extend it to find their own
   * configuration. The service's settings are taken once, here.
   */
  constructor(screen: string) {
    const path = `${screen}/qarvAdsService`
    this.config = globalThis.configManager.getConfigByPath(path)
    this.client = new QarvAdsApiClient(path)
    this.cells = new BFFApiClient(path)
  }

  /** The home's sponsored shelf, or null when nobody pays for one. */
  async getHomeAds() {
    // Read before `orElse`, so that missing settings reject instead of looking like a home without
    // ads.
    const { homePlacement, homeProductLimit: size, homeReferer: referer } = this.settings()
    return orElse('getHomeAds error - ', null, async () => {
      const { title, products } = await this.placement(homePlacement, { referer, size })
      // Stops before the second request, since there are no ids to ask for.
      if (!products?.length) return null
      const answer = await this.cells.getProductCellsByIds(products.map(({ id }) => id))
      // An answer without `data` counts as no cells, which gives a shelf with a title and no
      // products. An empty title falls back too, because of the `||` below.
      const cells = 'data' in answer ? answer.data : []
      return { title: title || 'Publicidade', products: addAdsInfoToProductCells(cells, products) }
    })
  }

  async getCategoryAds({ slugResult, referer }: { slugResult?: SlugResult | null; referer?: string }) {
    const { isAdsCategoryEnabled, categoryPlacement, categoryProductLimit: size } = this.settings()
    if (!isAdsCategoryEnabled) return []
    const { id, name } = slugResult ?? {}
    // A category page without a slug result still asks, with an empty id and term. For { id:
    // 'livros' } it sends category_id 'livros' and term ''.
    const wanted = { size, category_id: id ?? '', term: name ?? '', referer }
    return this.products('getCategoryAds error - ', categoryPlacement, wanted)
  }

  /**
   * The default replaces only a missing term; an empty one is sent as given.
   */
  async getSearchAds({ searchTerm: term = '', referer }: { searchTerm?: string; referer?: string }) {
    const { isAdsSearchEnabled, searchPlacement, searchProductLimit: size } = this.settings()
    if (!isAdsSearchEnabled) return []
    return this.products('getSearchAds error - ', searchPlacement, { size, term, referer })
  }

  /** The banners for a slot of a page; `context` is the screen's name. */
  getMediaDisplay({ placementData, context }: { placementData: Slot; context?: string }) {
    // A failed request and an answer that is no record both give {}, so callers must expect
    // `displays` to be absent.
    return orElse<Displays, Displays>('getMediaDisplay error - ', {}, async () => {
      const { data } = await this.client.getMediaDisplay({ placements: getPlacement(placementData), context })
      return readDisplays(data)
    })
  }

  trackAdsProductClick({ adsInfo }: Pick<ProductCellRecord, 'adsInfo'>) {
    // The promise can be dropped because the beacon handles its own failure by logging it; the
    // caller's press is never held up.
    if (adsInfo?.url) void this.client.trackAdsProductClick(adsInfo.url)
    else console.warn('>> Chamando trackAdsProductClick para um produto que não possui Ads Click Url')
  }

  trackAdsMediaDisplayLoad({ impressionBeacon }: Partial<MediaDisplay>) {
    if (impressionBeacon) void this.client.trackAdsMediaDisplay(impressionBeacon)
    else console.warn('>> Chamando mediaDisplayLoadUrl para um banner que não possui impressionBeacon')
  }

  trackAdsMediaDisplayPress({ clickBeacon }: Partial<MediaDisplay>) {
    if (clickBeacon) void this.client.trackAdsMediaDisplay(clickBeacon)
    else console.warn('>> Chamando trackAdsMediaDisplayPress para um produto que não possui clickBeacon')
  }

  /**
   * A placement without products and a failed request look the same to callers: an empty list.
   */
  private products(label: string, placement: string, wanted: Omit<Wanted, 'placements'>) {
    return orElse(label, [], async () => (await this.placement(placement, wanted)).products ?? [])
  }

  private async placement(name: string, wanted: Omit<Wanted, 'placements'>) {
    // The name is used twice: as the key of the request and as the key of its answer. With
    // 'home_app' the request holds {"home_app":{}} and the result is read from data.home_app, so
    // an answer under another key reads as an empty placement.
    const placements = JSON.stringify({ [name]: {} })
    const { data } = await this.client.getAdsByPlacements({ placements, ...wanted })
    return readPlacement(readRecord(data)[name])
  }

  private settings() {
    // Callers run this outside their failure handling. Only the presence of `extras` is checked;
    // its fields are taken as they come.
    if (!this.config.extras) throw new Error('Anúncios sem configuração')
    return this.config.extras as AdsSettings
  }
}

/** The request for the banners of a slot. */
export const getPlacement = ({ title, ratio }: Slot) => ({ displays: [{ id: title, ratio }] })
