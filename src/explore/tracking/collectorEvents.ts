import { HttpClientFactory } from '../../core/api'
import { orElse } from '../../core/failures'
import { formatProductPriceNumber } from '../../core/formats'
import { AppContext } from '../../core/shell'
import { address } from '../../platform/address'
import { osName } from '../../platform/os'
import { chosenSkuId, favoriteType, originOf } from '../api/productRules'
import type { CustomerCluster, ExploreProduct } from '../store/records'
import type { ExploreSession } from '../store/sessionSlice'
import { getRandomInt } from '../feed/shuffle'
import type { Flow } from './flows'
import { report } from './report'

type ProductEvent = `product-${'like' | 'dislike' | 'share' | 'add-to-cart' | 'book-summary'}`
const namespace = 'app-explore'

/** Sends an event to the collector. A failure is only logged. */
function post(session: ExploreSession, name: string, data: object, references: object) {
  const { brand = 'qarv', vorla_endpoint = '', appVersion, appBuildNumber } = session.configs
  void report(`${name} error`, async () => {
    const client = HttpClientFactory.getDefaultClient(vorla_endpoint, {
      headers: { 'Content-Type': 'application/json' },
    })
    const build = {
      platform: osName,
      appVersion: appVersion ?? 'INDEFINIDO',
      appBuildNumber: appBuildNumber ?? 'INDEFINIDO',
    }
    const event = {
      id: String(Date.now() + getRandomInt(1, 10001) + getRandomInt(1, 101)),
      name,
      namespace,
      brand: brand.toUpperCase(),
      data: { ...data, ...build },
      references: { customerId: session.customerId, ...references },
    }
    const context = await orElse('getAllContextQueryParams error', {}, () => AppContext.getQarvContext())
    await client.post(address`/${namespace}/${name}`, event, context)
  })
}

/** The feed was opened. */
export const postExploreInitializationEventToVorla = (session: ExploreSession, eventType: Flow) =>
  post(session, 'initialization', { eventType }, {})

export function postProductEventToVorla(
  session: ExploreSession,
  name: ProductEvent,
  eventType: Flow,
  product: ExploreProduct,
) {
  const ids = { itemId: product.prodId, skuId: chosenSkuId(product) }
  const data = {
    customerId: session.customerId,
    ...ids,
    price: formatProductPriceNumber(product),
    origin: originOf(product),
    favoriteType,
    eventType,
  }
  return post(session, name, data, ids)
}

export function postSelectedCustomerClustersEventToVorla(
  session: ExploreSession,
  profiles: ChosenProfile[],
  clusterSelectionType: Flow,
) {
  const { customerId } = session
  const data = { customerId, profiles, clusterSelectionType, clientType: `${osName}_app` }
  return post(session, 'cluster-selection', data, {})
}

/** A chosen profile as it is sent to the vendor and the collector. */
export const chosenProfile = ({ name, title, children }: CustomerCluster) => ({
  name,
  id: title,
  categories: children.map(({ category_id: id, search_terms }) => ({ id, search_terms })),
})
type ChosenProfile = ReturnType<typeof chosenProfile>
