import { fieldsOf, readNumber, readRecord, readRecords, readText, readTexts } from '../answers'
import { extrasOf } from '../config'
import { orElse, type Missing } from '../failures'
import { backEnd } from './http/backEnd'
import type { ComponentData } from './publishedContent'

/** A product of the sales programme on television. */
export type TvProduct = {
  id?: string
  skuId?: string
  sellerId?: string
  name?: string
  /** Addresses by size. */
  image?: Partial<Record<'small' | 'medium' | 'big' | 'large' | 'extralarge', string>>
  price?: number
  /** The means of payment that the price is for. */
  productInfo?: string
  installment?: string
  ratingAverage?: number
  inStock?: boolean
}
const readTvProduct = fieldsOf<TvProduct>({
  id: readText,
  skuId: readText,
  sellerId: readText,
  name: readText,
  image: fieldsOf({
    small: readText,
    medium: readText,
    big: readText,
    large: readText,
    extralarge: readText,
  }),
  price: readNumber,
  productInfo: readText,
  installment: readText,
  ratingAverage: readNumber,
})

type TvOffers = { tvOffer?: string[]; products?: Record<string, TvProduct> }

/** A page composed by the back end: its blocks by position, and the products that they show. */
export type ComposedPage = {
  components?: Record<string, ComponentData>
  products?: unknown
  tessikData?: { component?: ComponentData }
}

/** The back end that composes pages of published blocks and products. */
export class QuarnelApiClient {
  private readonly pages

  constructor(path: string) {
    this.pages = backEnd(`${path}/quarnelApiClient`)
  }

  getTvOffers() {
    return this.pages.plain().get<TvOffers>('/tvoffer')
  }

  fetchDefer(page: string, sitepage: string | null = '') {
    return this.pages.plain().get<ComposedPage>(`defer-app/${page}`, { sitepage })
  }

  fetchURL(page: string, sitepage: string | null = '') {
    return this.pages.plain().get<ComposedPage>(`url-app/${page}`, { sitepage })
  }
}

/** The offers on television and the offers of the day. */
export class QuarnelService {
  private readonly client: QuarnelApiClient

  constructor(screen: string) {
    this.client = new QuarnelApiClient(`${screen}/quarnelService`)
  }

  getTVOffers() {
    const nothing: Missing<TvOffers> = []
    return orElse('getTvOffers errror - ', nothing, async (): Promise<TvOffers> => {
      const { data } = await this.client.getTvOffers()
      return data
    })
  }

  /** The products in broadcast order, the one on air first; undefined in place of a missing one. */
  getTVProducts() {
    return orElse('getTVProducts error: ', [], async () => {
      const { tvOffer, products = {} } = await this.getTVOffers()
      if (!tvOffer) throw new Error('Sem ofertas na TV')
      const cells = new Map(Object.entries(readRecord(products)))
      return readTexts(tvOffer).map((id) => readRecords([cells.get(id)], readTvProduct)[0])
    })
  }

  getDailyOfferSitePage() {
    return extrasOf<{ dailyOfferSitePage: string }>('dailyOffer').dailyOfferSitePage ?? null
  }

  fetchOvraDailyOffers() {
    return page('fetchOvraDailyOffers error: ', async () => {
      const sitePage = this.getDailyOfferSitePage()
      return sitePage ? this.client.fetchURL(sitePage) : { data: {} }
    })
  }

  fetchDailyOffers() {
    return page('fetchDailyOffers error: ', () =>
      this.client.fetchDefer('home', this.getDailyOfferSitePage()),
    )
  }

  fetchDailyOfferTimer() {
    return page('fetchDailyOfferTimer error: ', () =>
      this.client.fetchURL('home', this.getDailyOfferSitePage()),
    )
  }
}

/** A composed page; an empty one if the request fails. */
const page = (label: string, fetch: () => Promise<{ data: ComposedPage }>) =>
  orElse<ComposedPage, ComposedPage>(label, {}, async () => (await fetch()).data || {})
