import { createDomain } from './domainEntry'
import type {
  AddressFreight,
  CustomerAddress,
  FreightPromotion,
  FreightResult,
  StoreWithFreight,
} from './records'

/** Delivery quotes for the basket's place, for each address, for stores, and for a postal code just typed. */
export const { actionTypes, actionCreators, reducer } = createDomain<{
  SELECTED_FREIGHT: FreightResult
  FREIGHTS_FOR_ADDRESSES: AddressFreight[]
  ADDRESSES: CustomerAddress[]
  FREIGHT_PROMOTIONS: FreightPromotion[]
  STORE_DELIVERY_LIST: StoreWithFreight[]
  CEP_INPUT_FREIGHT_OPTIONS: FreightResult
}>([
  'SELECTED_FREIGHT',
  'FREIGHTS_FOR_ADDRESSES',
  'ADDRESSES',
  'FREIGHT_PROMOTIONS',
  'STORE_DELIVERY_LIST',
  'CEP_INPUT_FREIGHT_OPTIONS',
])
