import type { OfferRecord } from '../../offers'
import { useEntity } from '../store/productHooks'
import { getFreightProducts, mountFreightId } from './freightLines'

/** The freight quote of an offer, together with the bundle's second product if there is one. */
export function useFreight(offer?: Partial<OfferRecord>, extraProduct?: Partial<OfferRecord>) {
  const key = mountFreightId(getFreightProducts(offer, extraProduct))
  return useEntity('freights', key)
}
