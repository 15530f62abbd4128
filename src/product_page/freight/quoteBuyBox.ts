/*
 * Starts the quotes for the winning offers of the buy box after a postal code is entered. The
 * postal code is saved first; the region and the quotes are then requested without waiting for
 * their answers, so the returned promise says nothing about them.
 */
import type { OfferRecord } from '../../offers'
import { getWinningOffers } from '../store/choice/winningOffers'
import { fetchRegion } from '../place/fetchRegion'
import { choosePostalCode } from '../place/postalCode'
import type { PageThunk } from '../store/productState'
import { getFreightProducts } from './freightLines'
import { fetchFreight } from './fetchFreight'

/** Saves a typed postal code, and quotes the delivery of the buy box's offers there, with the bundle product if any. */
export const quoteBuyBox =
  (productId: string, cep: string, extraProduct: Partial<OfferRecord>): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(choosePostalCode(cep))
    void dispatch(fetchRegion(cep))
    // Read after the wait, so that choices and offers that changed meanwhile count.
    const state = getState()
    const { skus, selectedVars } = state.choices.get(productId) ?? {}
    const winning = getWinningOffers({
      skus,
      selectedVars,
      offers: state.entities.offers[productId],
      experiments: state.session.experiments,
      configuration: state.configuration,
    })
    for (const offer of winning)
      void dispatch(fetchFreight(cep, getFreightProducts(offer, extraProduct), false, offer.id))
  }
