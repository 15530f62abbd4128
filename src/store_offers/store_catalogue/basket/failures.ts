const notAdded = 'falha ao adicionar item. Tente novamente mais tarde'
const notRemoved = 'falha ao remover item. Tente novamente mais tarde'

/** What can go wrong with a step of the basket, as analytics know it, and what the customer is told. */
export const failureTexts = {
  EMPTY_STOCK_ERROR: 'produto indisponível nesta loja',
  REMOVE_EMPTY_PRODUCT_ERROR: notAdded,
  ADD_PRODUCT_AFTER_RESOLVE_CONFLICT: notAdded,
  REMOVE_CONFLICT_PRODUCT_ERROR: notAdded,
  ADD_ITEM_ERROR: notAdded,
  ADD_PRESS_ERROR: notAdded,
  MAX_ITEMS_ERROR: notAdded,
  INCREMENT_ITEM_ERROR: notAdded,
  INC_PRESS_ERROR: notAdded,
  REMOVE_ITEM_ERROR: notRemoved,
  DECREMENT_ITEM_ERROR: notRemoved,
  DEC_PRESS_ERROR: notRemoved,
}
export type FailureType = keyof typeof failureTexts
