import { address, withQuery } from '../../platform/address'
import { removeEmptyAttributes } from '../../core/formats'
import type { PageSession } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isSISById } from '../product/storeInStore'
import { isEnabled } from '../config/isEnabled'
import { getSaleSolution } from '../product/saleSolution'

type Flag = string | boolean
const fields =
  'id,name,rating,images,attributes,skus,category,manuals,groups,tags,saleClassification,sellerTypeClassification,description,supplier,videos'

type ProductRequest = { id?: string; configuration: ProductConfiguration; cPrime?: Flag }
export const getProductApiUrl = ({ id = '', configuration, cPrime = '' }: ProductRequest) =>
  withQuery(`${configuration.endpoints.product}${address`${id}/`}`, { fields, c_prime: cPrime })

type SkusRequest = { ids?: readonly string[]; configuration: ProductConfiguration; cPrime?: Flag }
export const getSkusApiUrl = ({ ids = [], configuration, cPrime = '' }: SkusRequest) =>
  withQuery(configuration.endpoints.sku, { id: ids.join(','), c_prime: cPrime })

type ProductAndOffersRequest = Omit<Wishes, 'region'> & {
  id: string
  cPrime?: Flag
  consumptionType?: string
  oneDayDeliveryFilter?: Flag
}
/** The address of a product with its offers for the visitor's region and card. */
export function getProductAndOffersApiUrl({
  id,
  cPrime = '',
  consumptionType,
  oneDayDeliveryFilter,
  ...wishes
}: ProductAndOffersRequest) {
  const { endpoints, feature } = wishes.configuration
  const { cookies = {} } = wishes.session ?? {}
  const service = isEnabled(feature.DIFF) ? 'product-and-similars-bff' : 'product-and-offers-bff'
  const { c_mesoRegion, c_macroRegion, c_trenmoRegion } = cookies
  const regions = { c_mesoRegion, c_macroRegion, c_trenmoRegion }
  return withQuery(`${endpoints.bff}${service}${address`/${id}`}`, {
    c_prime: cPrime,
    ...removeEmptyAttributes({
      ...offerWishes({ ...wishes, region: cookies.qarvRegion }),
      consumptionType,
      c_finance: cookies.c_finance,
      ...(isEnabled(feature.regionContextEnabled ?? true) ? regions : {}),
      c_oneDayDeliveryFilter: oneDayDeliveryFilter,
    }),
  })
}

type Wishes = {
  configuration: ProductConfiguration
  sellerId?: string
  condition?: string
  opn?: string
  onlyBuyBoxInstallments?: boolean
  region?: string
  session?: PageSession
}
/** The parameters that every request for offers begins with, in the back end's order. */
export function offerWishes({ configuration, sellerId, session, ...wishes }: Wishes) {
  const isSolutionSent = isEnabled(configuration.feature.salesSolutionEnabled ?? true)
  return {
    condition: wishes.condition,
    sellerId,
    sis: isSISById(configuration, sellerId) || undefined,
    onlyBuyBoxInstallments: wishes.onlyBuyBoxInstallments ? false : undefined,
    opn: wishes.opn,
    c_qarvRegion: wishes.region,
    c_salesSolution: isSolutionSent ? getSaleSolution(configuration, session) : undefined,
  }
}
