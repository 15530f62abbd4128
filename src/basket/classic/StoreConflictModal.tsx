import { useState } from 'react'
import type { BasketState } from '../store/basketStore'
import { modalProps } from '../store/modalProps'
import { useBasketState } from '../store/useBasketState'
import { ConflictDialog } from '../views/conflict/ConflictDialog'
import { resolveStoreConflict } from './resolveStoreConflict'
import {
  CONFLICT_RESOLUTION_TYPES,
  getOtherProducts,
  getPickUpInStoreConflictProducts,
  getShipFromStoreConflictProducts,
  getStoreConflictMessage,
  getStoreConflictType,
  shipFromStoreChoice,
} from './storeConflict'

const { PICK_UP_IN_STORE_PRODUCTS, SHIP_FROM_STORE_PRODUCT, OTHER_PRODUCTS } = CONFLICT_RESOLUTION_TYPES

/** Lets the customer keep the part of the cart that can be ordered together. */
function StoreConflictModal() {
  const choices = choicesOf(useBasketState())
  const [chosen, setChosen] = useState<number>()
  const choice = chosen === undefined ? undefined : choices[chosen]
  return (
    <ConflictDialog
      title={getStoreConflictMessage().title}
      choices={choices}
      chosen={chosen}
      onChoose={setChosen}
      onClose={modalProps.hideModal}
      onContinue={() => choice && void resolveStoreConflict(choice.products, choice.type)}
    />
  )
}

export const openStoreConflict = () =>
  modalProps.showModal(<StoreConflictModal />, {
    title: getStoreConflictMessage().title,
    id: getStoreConflictType(),
  })

/** The options: the products to pick up in each store, those shipped from a store, and all others. */
function choicesOf(state: BasketState) {
  const texts = getStoreConflictMessage()
  const stores = getPickUpInStoreConflictProducts(state).map(({ name, address, products }) => ({
    type: PICK_UP_IN_STORE_PRODUCTS,
    label: texts.keepPickUpInStore,
    emphasis: name,
    address,
    products,
  }))
  const sent = {
    type: SHIP_FROM_STORE_PRODUCT,
    ...shipFromStoreChoice(state),
    products: getShipFromStoreConflictProducts(state),
  }
  const others = { type: OTHER_PRODUCTS, label: texts.otherProducts, products: getOtherProducts(state) }
  return [...stores, ...[sent, others].filter(({ products }) => products.length)]
}
