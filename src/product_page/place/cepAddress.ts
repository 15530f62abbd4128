import { address } from '../../platform/address'
import { removeCepMask } from '../../offers'
import type { Cookies } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { CEP_COOKIE } from '../store/session/cookies'

/** The address that returns the place of the customer's postal code. */
export const getCepApiUrl = (request: { configuration: ProductConfiguration; cookies?: Cookies }) =>
  request.configuration.endpoints.cep + address`${request.cookies?.[CEP_COOKIE] ?? ''}`
export const formatCep = removeCepMask
