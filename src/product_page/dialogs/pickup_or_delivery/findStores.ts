/*
 * Stores the postal code first, then starts the region and freight requests without waiting, and
 * waits only for the store search. The promise gives undefined both when the search succeeds and
 * when there is no SKU to search for.
 */
import type { OfferRecord } from '../../../offers'
import { productsFromOffer } from '../../core/freight/freightLines'
import { searchFailureOf, type SearchFailure } from '../../core/sellers/searchFailure'
import { fetchCoordinates } from '../../store/actions/fetchCoordinates'
import { fetchFreight } from '../../store/actions/fetchFreight'
import { fetchRegion } from '../../store/actions/fetchRegion'
import { fetchStores } from '../../store/actions/fetchStores'
import { choosePostalCode, savePostalCode } from '../../store/actions/postalCode'
import type { PageThunk } from '../../store/productStore'

type Search = { cep: string; isTyped: boolean; offer?: OfferRecord }

/** Looks for the stores near a postal code that hold the offer's SKU, and for what a delivery costs. Gives why there are none. */
export const findStores =
  ({ cep, isTyped, offer }: Search): PageThunk<Promise<SearchFailure | undefined>> =>
  async (dispatch) => {
    // Awaited before the requests below, so they start only once this step is done.
    await dispatch(isTyped ? choosePostalCode(cep) : savePostalCode(cep))
    void dispatch(fetchRegion(cep))
    const skuId = offer?._links?.sku?.id
    if (!offer || !skuId) return undefined
    void dispatch(fetchFreight(cep, productsFromOffer(offer), true, offer.id))
    try {
      // One after the other: if the coordinates fail, the stores aren't asked for, and the failure
      // becomes the returned reason.
      await dispatch(fetchCoordinates(skuId))
      await dispatch(fetchStores(skuId))
      return undefined
    } catch (failure) {
      return searchFailureOf(failure)
    }
  }
