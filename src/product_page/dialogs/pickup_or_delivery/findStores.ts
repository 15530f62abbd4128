import type { OfferRecord } from '../../../offers'
import { productsFromOffer } from '../../core/freight/freightLines'
import { fetchCoordinates } from '../../store/actions/fetchCoordinates'
import { fetchFreight } from '../../store/actions/fetchFreight'
import { fetchRegion } from '../../store/actions/fetchRegion'
import { fetchStores } from '../../store/actions/fetchStores'
import { choosePostalCode, savePostalCode } from '../../store/actions/postalCode'
import { whateverComes } from '../../store/calls/ask'
import type { PageThunk } from '../../store/productStore'

type Search = { cep: string; isTyped: boolean; offer?: OfferRecord }

/** Looks for the stores near a postal code that hold the offer's SKU, and for what a delivery costs. Rejects an unknown postal code. */
export const findStores =
  ({ cep, isTyped, offer }: Search): PageThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(isTyped ? choosePostalCode(cep) : savePostalCode(cep))
    void dispatch(fetchRegion(cep))
    const skuId = offer?._links?.sku?.id
    if (!offer || !skuId) return
    void dispatch(fetchFreight(cep, productsFromOffer(offer), true, offer.id))
    await dispatch(fetchCoordinates(skuId))
    // Without an answer there are no stores to choose from, as without stores.
    await whateverComes(dispatch(fetchStores(skuId)))
  }
