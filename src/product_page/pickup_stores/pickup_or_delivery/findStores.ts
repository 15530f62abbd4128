import type { OfferRecord } from '../../../offers'
import { productsFromOffer } from '../../freight/freightLines'
import { fetchFreight } from '../../freight/fetchFreight'
import { fetchRegion } from '../../place/fetchRegion'
import { choosePostalCode, savePostalCode } from '../../place/postalCode'
import type { PageThunk } from '../../store/productState'
import { searchFailureOf, type SearchFailure } from '../searchFailure'
import { fetchCoordinates } from '../fetchCoordinates'
import { fetchStores } from '../fetchStores'

type Search = { cep: string; isTyped: boolean; offer?: OfferRecord }

/**
 * Finds the stores near a postal code that have the offer's SKU, and quotes the delivery. Resolves to the failure, if
 * any.
 */
export const findStores =
  ({ cep, isTyped, offer }: Search): PageThunk<Promise<SearchFailure | undefined>> =>
  async (dispatch) => {
    await dispatch(isTyped ? choosePostalCode(cep) : savePostalCode(cep))
    void dispatch(fetchRegion(cep))
    const skuId = offer?._links?.sku?.id
    if (!offer || !skuId) return undefined
    void dispatch(fetchFreight(cep, productsFromOffer(offer), true, offer.id))
    try {
      await dispatch(fetchCoordinates(skuId))
      await dispatch(fetchStores(skuId))
      return undefined
    } catch (failure) {
      return searchFailureOf(failure)
    }
  }
