import { removeCepMask } from '../../offers'
import { resetFreight } from '../store/entities/freights'
import type { PageThunk } from '../store/productState'
import { choosePostalCode } from '../place/postalCode'
import { productsFromOffer } from './freightLines'
import { fetchFreight } from './fetchFreight'

/**
 * Saves a postal code that the customer typed, and quotes the delivery of every offer of a product there. With `anew`,
 * earlier quotes are discarded.
 */
export const quoteDelivery =
  (productId: string, typed: string, { anew = false } = {}): PageThunk =>
  (dispatch, getState) => {
    const cep = removeCepMask(typed)
    void dispatch(choosePostalCode(cep))
    if (anew) dispatch(resetFreight())
    const { entities } = getState()
    const online = entities.offers[productId] ?? []
    const offers = online.length ? online : (entities.pickUpStoreOffers[productId]?.result ?? [])
    for (const offer of offers) void dispatch(fetchFreight(cep, productsFromOffer(offer), true, offer.id))
  }
