import { removeCepMask } from '../../offers'
import { basketStore } from '../store/basketStore'
import { actionCreators } from '../store/freightDomain'
import type { CartStore, FreightResult } from '../store/records'
import type { BasketLoad } from './basketLoads'
import { runQuery, type AnswerPart } from './composedQueries'
import { fillEntry } from './fillEntry'

type StoresAnswer = {
  freight?: AnswerPart<FreightResult[]>
  stores?: AnswerPart<{ stores?: CartStore[] }>
}

/** The stores near a postal code that hand the cart over, each with its delivery. */
export const getStoreDeliveryListCart = (load: BasketLoad, cartId: string, zipCode: string) =>
  fillEntry(load, actionCreators.STORE_DELIVERY_LIST, async () => {
    const quelvoUrl = basketStore.getState().config.api?.quelvo
    const answer = await runQuery<StoresAnswer>(
      'STORES_BY_ZIPCODE',
      { quelvoUrl, cartId, zipCode },
      load.signal,
    )
    const freights = answer.freight?.result ?? []
    return (answer.stores?.result?.stores ?? [])
      .filter(({ canPickUpInStore }) => canPickUpInStore)
      .map((store) => ({
        ...store,
        freight: freights.find(({ cep }) => isSame(cep, store.address?.zipCode)),
      }))
  })

const isSame = (one?: string, other?: string) => removeCepMask(one) === removeCepMask(other)
