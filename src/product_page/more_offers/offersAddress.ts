import { address, withQuery } from '../../platform/address'
import { removeEmptyAttributes } from '../../core/formats'
import type { PageSession } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { offerWishes } from '../loading/productAddresses'

type OffersRequest = {
  id: string
  sellerId?: string
  condition?: string
  opn?: string
  configuration: ProductConfiguration
  /** Asks for the payment plans of every offer, not only of those in the buy box. */
  onlyBuyBoxInstallments?: boolean
  region?: string
  cPrime?: string | boolean
  consumptionType?: string
  cFinance?: string
  session?: PageSession
}
/** The address of a product's offers. */
export const getOffersApiUrl = ({
  id,
  cPrime = false,
  cFinance,
  consumptionType,
  ...wishes
}: OffersRequest) =>
  withQuery(`${wishes.configuration.endpoints.bff}${address`offer-bff/${id}`}?`, {
    ...removeEmptyAttributes({ ...offerWishes(wishes), consumptionType }),
    c_prime: cPrime,
    ...removeEmptyAttributes({ c_finance: cFinance }),
  })
