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

/** Where a product is asked for together with its offers. */
export function getProductAndOffersApiUrl(
  id: string,
  sellerId: string | undefined,
  condition: string | undefined,
  opn: string | undefined,
  configuration: ProductConfiguration,
  onlyBuyBoxInstallments?: boolean,
  region?: string,
  cPrime: Flag = '',
  consumptionType?: string,
  cFinance?: string,
  session?: PageSession,
  mesoRegion?: string,
  macroRegion?: string,
  trenmoRegion?: string,
  oneDayDeliveryFilter?: Flag,
) {
  const { endpoints, feature } = configuration
  const service = isEnabled(feature.DIFF) ? 'product-and-similars-bff' : 'product-and-offers-bff'
  const regions = {
    c_mesoRegion: mesoRegion,
    c_macroRegion: macroRegion,
    c_trenmoRegion: trenmoRegion,
  }
  return withQuery(`${endpoints.bff}${service}${address`/${id}`}`, {
    c_prime: cPrime,
    ...removeEmptyAttributes({
      ...offerWishes({ configuration, sellerId, condition, opn, onlyBuyBoxInstallments, region, session }),
      consumptionType,
      c_finance: cFinance,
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
/** What requests for offers ask for first, in the order that the back end knows. */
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
