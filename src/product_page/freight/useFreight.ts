import type { OfferRecord } from '../../offers'
import { useEntity } from '../store/productHooks'
import { getFreightProducts, mountFreightId } from './freightLines'

/** What is known of an offer's delivery, with that of the bundle's second product where there is one. */
export function useFreight(offer?: Partial<OfferRecord>, extraProduct?: Partial<OfferRecord>) {
  const key = mountFreightId(getFreightProducts(offer, extraProduct))
  return useEntity('freights', key)
}
