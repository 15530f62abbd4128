import { removeCepMask } from '../../offers'
import { basketStore } from '../store/basketStore'
import { actionCreators } from '../store/freightDomain'
import { readFreights, readStores } from '../store/readRecords'
import type { AnswerPart } from '../store/records'
import type { BasketLoad } from './basketLoads'
import { runQuery } from './composedQueries'
import { fillEntry } from './fillEntry'

type StoresAnswer = {
  freight?: AnswerPart<unknown>
  stores?: AnswerPart<{ stores?: unknown }>
}

/** Loads the stores near a postal code that offer pick-up, each with its delivery quote. */
export const getStoreDeliveryListCart = (load: BasketLoad, cartId: string, zipCode: string) =>
  fillEntry(load, actionCreators.STORE_DELIVERY_LIST, async () => {
    const quelvoUrl = basketStore.getState().config.api?.quelvo
    const answer = await runQuery<StoresAnswer>(
      'STORES_BY_ZIPCODE',
      { quelvoUrl, cartId, zipCode },
      load.signal,
    )
    const freights = readFreights(answer.freight?.result)
    return readStores(answer.stores?.result?.stores)
      .filter(({ canPickUpInStore }) => canPickUpInStore)
      .map((store) => ({
        ...store,
        freight: freights.find(({ cep }) => isSame(cep, store.address?.zipCode)),
      }))
  })

const isSame = (one?: string, other?: string) => removeCepMask(one) === removeCepMask(other)
