import { fieldsOf, readText } from '../../core/answers'
import type { BffScreenResponse } from '../bff/protocol'
import { getBffComponent, getBffComponentBehaviour, isComponentVisible } from '../bff/readers'
import { BFF_COMPONENTS, DEFAULT_BFF_COMPONENT_BEHAVIOURS } from '../bff/vocabulary'
import { readStoreAddress } from '../store/readRecords'
import type { StoreAddress } from '../store/records'
import { createStoreAddressWithoutNeighborhood } from '../texts/addressLines'

const { DELIVERY, PRODUCT_LIST, SUMMARY, STORE_INFO, SHOW_ALL_BASKETS_BUTTON } = BFF_COMPONENTS

export type StoreInfo = {
  name?: string
  image?: string
  address?: StoreAddress | null
  storeDeepLink?: string
}

export const readStoreInfo = fieldsOf<StoreInfo>({
  name: readText,
  image: readText,
  address: readStoreAddress,
  storeDeepLink: readText,
})

/** What the basket's screen draws of the session's answer. */
export function getBasketScreenProps(answer?: BffScreenResponse) {
  const find = (rel: string) => getBffComponent(rel)(answer?.components)
  const store = find(STORE_INFO)
  const { address, ...storeInfo } = readStoreInfo(store.payload)
  const allBaskets = getBffComponentBehaviour(DEFAULT_BFF_COMPONENT_BEHAVIOURS.HIDDEN)(
    find(SHOW_ALL_BASKETS_BUTTON),
  )
  return {
    delivery: find(DELIVERY.REL),
    productList: find(PRODUCT_LIST),
    summary: find(SUMMARY),
    storeInfo: { ...storeInfo, address: createStoreAddressWithoutNeighborhood(address ?? {}) },
    shouldShowStoreInfo: isComponentVisible(store),
    shouldShowBasketSelectionLink: allBaskets === DEFAULT_BFF_COMPONENT_BEHAVIOURS.VISIBLE,
  }
}
