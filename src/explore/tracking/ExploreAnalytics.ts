import { gate } from '../../core/timing'
import { adobeProductParam, brandPrefix, trackAdbMobileScreen, trackAdbState } from '../../core/tracking'
import { filterCustomerClusters } from '../profiles/profileActions'
import type { ExploreState } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'
import { getPageName, type Flow } from './flows'

type Brand = string | undefined
type Tracked = Parameters<typeof adobeProductParam>[0]
const productParam = (product: ExploreProduct) => adobeProductParam(product as Tracked)

let mayTell: (() => boolean) | undefined
/** Throttles all reports together to one a second; the rest is dropped. */
const isHeard = () => (mayTell ??= gate())()

/** The feed's reports to page analytics: "TEKA:Explore:Tinder". */
export const ExploreAnalytics = {
  logAdobePageLoad(brand: Brand, page: string) {
    if (isHeard()) trackAdbMobileScreen(`${brandPrefix(brand)}${page}`)
  },
  logAdobeExploreState(brand: Brand, page: string, interests?: string) {
    if (!isHeard()) return
    const name = `${brandPrefix(brand)}${page}`
    trackAdbState(name, {
      '&&tipoPagina': 'Explore',
      '&&pageName': name,
      ...(interests && { 'a.interesses': interests }),
    })
  },
  logAdobeExploreActionState(brand: Brand, product: ExploreProduct, flow: Flow, action: string) {
    if (!isHeard()) return
    const page = getPageName(flow)
    trackAdbState(`${brandPrefix(brand)}${page}`, {
      action: `${page}:${action}`,
      '&&products': productParam(product),
      pev2: `${page}:${action}`,
      productId: product.prodId,
    })
  },
  /** Reports the chosen profiles. */
  logAdobeClusters({ customer, session }: ExploreState, page: string) {
    const chosen = filterCustomerClusters(customer.savedCustomerClustersIds, customer.customerClusters)
    if (chosen.length)
      ExploreAnalytics.logAdobeExploreState(
        session.configs.brand,
        page,
        chosen.map(({ name }) => name).join(),
      )
  },
  /** Reports a product that was saved or removed. */
  likeDislikeState(brand: Brand, product: ExploreProduct, isRemoved: boolean) {
    setTimeout(() => {
      const name = `${brandPrefix(brand)}Explore:Favoritos:${isRemoved ? 'Remoção' : 'Adição'}`
      trackAdbState(name, { '&&products': productParam(product) })
    }, 1000)
  },
}
