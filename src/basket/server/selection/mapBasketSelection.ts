/*
 * Turns the back end's tree of components into plain props for the selection screen.
 * `mapBasketSelection` finds the two top components; `basketOf` reads the parts that both kinds of
 * basket have, and `storeBasketOf` adds the store and the minimum value. Totals, products and
 * warnings pass through readers built once below, which name the fields that are used. The
 * exported basket types are derived from these functions, so a change here reaches the views as a
 * type error.
 */
import { fieldsOf, listOf, readNumber, readText } from '../../../core/answers'
import type { BffComponent, BffScreenResponse } from '../../bff/protocol'
import {
  getBffChildComponentBehaviour,
  getBffChildComponentPayload,
  getBffComponent,
  getBffComponentBehaviour,
  childrenOf,
  isComponentVisible,
} from '../../bff/readers'
import { BFF_COMPONENTS, DEFAULT_BFF_COMPONENT_BEHAVIOURS } from '../../bff/vocabulary'
import { createStoreAddress } from '../../texts/addressLines'
import { readStoreInfo } from '../basketScreenProps'

const { ONLINE_BASKET, O2O_BASKET_LIST, SUMMARY, PRODUCT_LIST, BASKET_ACTIONS, WARNINGS, STORE_INFO } =
  BFF_COMPONENTS
const { HIDDEN } = DEFAULT_BFF_COMPONENT_BEHAVIOURS
/**
 * One reader for the home delivery basket, the list of stores and each basket in it, so that all
 * of them are hidden by the same rule.
 */
const behaviourOf = getBffComponentBehaviour(HIDDEN)

export type SelectionProduct = { behaviour?: string; payload?: { image?: string; name?: string } }
export type SelectionWarning = { behaviour?: string; payload?: { type?: string; code?: string } }
/** The data for a basket's next step. All of it is sent back when the customer opens the basket. */
export type BasketActionsPayload = {
  cartId?: string
  storeDeepLink?: string
  outOfStockModalComponent?: { payload?: object }
}
type Summary = {
  total?: number
  minimumCart?: { payload?: { minimumValue?: number; missingValue?: number } }
}

/**
 * The minimum value comes inside the summary, though it is shown in a row of its own;
 * `storeBasketOf` takes it out.
 */
const readTotals = fieldsOf<Summary>({
  total: readNumber,
  minimumCart: fieldsOf({ payload: fieldsOf({ minimumValue: readNumber, missingValue: readNumber }) }),
})
const readProducts = listOf<SelectionProduct>({
  behaviour: readText,
  payload: fieldsOf({ image: readText, name: readText }),
})
const readWarnings = listOf<SelectionWarning>({
  behaviour: readText,
  payload: fieldsOf({ type: readText, code: readText }),
})

/** All of the customer's baskets, as props of their cards. */
export function mapBasketSelection(answer: BffScreenResponse | undefined, windowWidth: number) {
  const find = (rel: string) => getBffComponent(rel)(answer?.components)
  const inStores = find(O2O_BASKET_LIST)
  // A window 360 wide gives (360 - 70) / 70 = 4.14, rounded down to 4, less 1: three thumbnails. A
  // basket of five products then shows three and "+2". The divisor has to match the width of a
  // thumbnail in `BasketProducts`.
  return {
    maxProductNumber: Math.floor((windowWidth - 70) / 70) - 1,
    onlineBasket: basketOf(find(ONLINE_BASKET)),
    o2oBasketList: {
      basketList: childrenOf(inStores).map(storeBasketOf),
      behaviour: behaviourOf(inStores),
    },
  }
}
export type BasketSelectionViewModel = ReturnType<typeof mapBasketSelection>
export type SelectionBasket = ReturnType<typeof basketOf>
export type StoreBasket = ReturnType<typeof storeBasketOf>

/**
 * The payload of the actions goes through no reader, unlike the others: it has to return to the
 * back end with fields that its type does not name. Warnings that are not visible are dropped
 * here, so the card can show all that it gets.
 */
const basketOf = (component: BffComponent) => ({
  cartId: component.id,
  summary: readTotals(getBffChildComponentPayload(SUMMARY, {})(component)),
  productList: readProducts(getBffChildComponentPayload(PRODUCT_LIST, [])(component)),
  basketActions: {
    payload: getBffChildComponentPayload<BasketActionsPayload>(BASKET_ACTIONS, {})(component),
    behaviour: getBffChildComponentBehaviour(component, BASKET_ACTIONS),
  },
  warnings: readWarnings(getBffChildComponentPayload(WARNINGS, [])(component)).filter(isComponentVisible),
  behaviour: behaviourOf(component),
})

function storeBasketOf(component: BffComponent) {
  const basket = basketOf(component)
  // `address` is taken out because the views need it as text, and `storeDeepLink` to give it a
  // default.
  const {
    address,
    storeDeepLink = '',
    ...store
  } = readStoreInfo(getBffChildComponentPayload(STORE_INFO, {})(component))
  // Without a minimum in the summary, the row for it gets an empty object and no props.
  return {
    ...basket,
    storeInfo: { ...store, storeDeepLink, address: createStoreAddress(address ?? {}) },
    minimumCart: basket.summary.minimumCart?.payload ?? {},
  }
}
