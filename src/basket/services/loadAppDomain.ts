import type { UnknownAction } from '@reduxjs/toolkit'
import { describeFailure, logFailure } from '../../core/failures'
import { isBffEnable } from '../config/flags'
import { getCartId, getCredentials } from '../shell/credentials'
import { actionCreators as appDomain } from '../store/appDomain'
import { actionCreators as basketDomain } from '../store/basketDomain'
import { basketStore } from '../store/basketStore'
import { createSetCustomerDataAction } from '../store/customer'
import { createFreightOptionSelectedAction, createSetStoreFromCartAction } from '../store/freight'
import { actionCreators as freightDomain } from '../store/freightDomain'
import { readCart } from '../store/readRecords'
import type { AnswerPart, CartRecord, PrimePricing } from '../store/records'
import { basketLoads, type BasketLoad } from './basketLoads'
import { getStoresOnCart } from './cartStores'
import { runQuery } from './composedQueries'
import { getCurrentCep } from './currentCep'
import { getStoreDeliveryListCart } from './storeDelivery'
import { updateDelivery } from './updateDelivery'

type CartSummaryAnswer = {
  cart?: AnswerPart<CartRecord>
  region?: AnswerPart<unknown>
  primepricing?: AnswerPart<PrimePricing>
}
const { CART, SUMMARY } = basketDomain
const { SELECTED_FREIGHT } = freightDomain

/** A delivery option that the customer chose, and the postal code that it was chosen for. */
export type ChosenWay = { cep: string; optionId: string }

/**
 * Loads everything that the classic basket shows: the customer, the cart, its delivery and its costs. The delivery
 * option that was chosen before is kept if the postal code is still the same.
 */
export async function loadAppDomain(chosen?: ChosenWay) {
  const load = basketLoads().begin('basket')
  const customer = await getCredentials()
  load.write(createSetCustomerDataAction(customer.customerId, customer.token))
  appDomainRequested(load)
  const cep = await getCurrentCep({ load, customer })
  if (chosen && chosen.cep === cep) load.write(createFreightOptionSelectedAction(chosen.optionId))
  const cart = await loadCart(load, customer.token, cep)
  if (!cart) return expectNothing(load)
  await Promise.all([loadStores(load, cart), load.isCurrent() && updateDelivery()])
}

/** Marks these entries as loading. Their old data shows until the answers come. */
function appDomainRequested(load: BasketLoad) {
  if (!isBffEnable(basketStore.getState())) load.write(SUMMARY.createRequestedAction())
  load.write(SELECTED_FREIGHT.createRequestedAction())
  load.write(CART.createRequestedAction())
}

/** Without a cart, neither delivery nor costs will be loaded. */
function expectNothing(load: BasketLoad) {
  load.write(SELECTED_FREIGHT.createResetDataAction())
  load.write(SUMMARY.createResetDataAction())
}

async function loadCart(load: BasketLoad, customerToken: string, cep: string | null) {
  try {
    const cartId = await getCartId()
    if (cartId) return await askCart(load, { cartId, customerToken, ...deliveryTo(cep) })
    load.write(CART.createFulfilledAction({ lines: [] }))
  } catch (failure) {
    if (load.isCurrent()) logFailure('loadAppDomain', failure)
    load.write(CART.createFailedAction(describeFailure(failure)))
  }
  return undefined
}

const deliveryTo = (cep: string | null) =>
  cep ? { cep, freightOptionId: basketStore.getState().freight.selectedOption } : {}

async function askCart(load: BasketLoad, parameters: object) {
  const { brandCard } = basketStore.getState().config
  const asked = { brandCard, ...parameters }
  const answer = await runQuery<CartSummaryAnswer>('SUMMARY_FROM_CART', asked, load.signal)
  const { result, ...told } = answer.cart ?? {}
  const cart = Array.isArray(result?.lines) ? { ...told, result: readCart(result) } : undefined
  load.write(actionOf(cart, CART))
  if (answer.region) load.write(actionOf(answer.region, appDomain.REGION))
  load.write(actionOf(answer.primepricing, appDomain.PRIMEPRICING))
  return cart?.details?.success ? cart.result : undefined
}

type Creators<Data> = {
  createFulfilledAction: (data?: Data) => UnknownAction
  createFailedAction: (error?: unknown) => UnknownAction
}
const actionOf = <Data>(part: AnswerPart<Data> | undefined, creators: Creators<Data>) =>
  part?.details?.success ? creators.createFulfilledAction(part.result) : creators.createFailedAction(part)

/** The stores that lines come from, and those near by that offer pick-up. The cart shows without waiting for them. */
async function loadStores(load: BasketLoad, cart: CartRecord) {
  const stores = await getStoresOnCart(load, cart)
  const store = stores?.find(({ sellerId }) => sellerId === cart.pickUpInStore?.sellerId) ?? {}
  const { selectedStoreId } = basketStore.getState().freight
  // The selected store may have left the cart together with its products.
  const isInCart = stores?.some(({ id }) => id === selectedStoreId) ?? selectedStoreId
  if (!isInCart) load.write(createSetStoreFromCartAction(store))
  const { zipCode } = store.address ?? {}
  if (zipCode && cart.id) await getStoreDeliveryListCart(load, cart.id, zipCode)
}
