/*
 * Keeps what the customer chose for the delivery: the place, the option and the store.
 * `freightCalculatedFrom` tells which part of the slice counts as the place, and the selectors
 * read the address or the postal code accordingly. Actions that move the delivery therefore change
 * the place, this marker and the option together, while others touch one part and leave the rest.
 * The quotes themselves live in the freight domain, so an option is kept here by its id alone.
 */
import { createAction } from '@reduxjs/toolkit'
import type { CartStore, CustomerAddress } from './records'
import { reducerOf } from './reducerOf'

export const FREIGHT_SELECTION_MODE = {
  ADDRESS_LIST: 'addressList',
  FIND_BY_ZIPCODE: 'findByZipcode',
} as const
export const FREIGHT_CALCULATED_FROM = { ADDRESS: 'ADDRESS', ZIPCODE: 'ZIPCODE', NONE: 'NONE' } as const
type Mode = (typeof FREIGHT_SELECTION_MODE)[keyof typeof FREIGHT_SELECTION_MODE]

/** How and where to the customer wants the cart delivered. */
export type FreightSelection = {
  cep: string
  selectedAddress: CustomerAddress | null
  /**
   * Follows `store.id`, and is null if the store has none.
   */
  selectedStoreId: string | null
  /** The id of a delivery option. */
  selectedOption: string | null
  /**
   * The way of choosing a place that is in use. It can change while `freightCalculatedFrom` stays,
   * so switching the mode doesn't move the delivery.
   */
  freightSelectionMode: Mode
  freightCalculatedFrom: keyof typeof FREIGHT_CALCULATED_FROM
  store: CartStore
}

export const initialState: FreightSelection = {
  cep: '',
  selectedAddress: null,
  selectedStoreId: null,
  selectedOption: null,
  freightSelectionMode: FREIGHT_SELECTION_MODE.FIND_BY_ZIPCODE,
  freightCalculatedFrom: 'NONE',
  store: {},
}

export const CEP_CHANGED = 'CEP_CHANGED'
export const CEP_CHANGED_FOR_LOGGED_USERS = 'CEP_CHANGED_FOR_LOGGED_USERS'
export const CEP_INSERTED = 'CEP_INSERTED'
export const FREIGHT_OPTION_SELECTED = 'FREIGHT_OPTION_SELECTED'
export const ADDRESS_SELECTED = 'ADDRESS_SELECTED'
const STORE_SELECTED = 'STORE_SELECTED'
const SET_SELECTED_STORE = 'SET_SELECTED_STORE'
export const SELECT_ADDRESS_MODE = 'SELECT_ADDRESS_MODE'
export const SELECT_CEP_MODE = 'SELECT_CEP_MODE'
const SELECT_STORE_MODE = 'SELECT_STORE_MODE'
const FORMER_SELECTED = 'FORMER_SELECTED'
const RESET_SELECTED_ADDRESS = 'RESET_SELECTED_ADDRESS'
const RESET_FREIGHT_SELECTION = 'RESET_FREIGHT_SELECTION'

/** Sets the postal code that delivery is calculated for. */
export const createCepChangedAction = createAction<string>(CEP_CHANGED)
export const createCepChangedForLoggedUserAction = createAction<string>(CEP_CHANGED_FOR_LOGGED_USERS)
/** A postal code that the customer just typed. */
export const createCepInsertedAction = createAction<string>(CEP_INSERTED)
/**
 * Null or undefined removes the choice, after which the selectors fall back to the default option.
 */
export const createFreightOptionSelectedAction = createAction<string | null | undefined>(
  FREIGHT_OPTION_SELECTED,
)
export const createAddressSelectedAction = createAction<CustomerAddress>(ADDRESS_SELECTED)
export const createStoreSelectedAction = createAction<CartStore>(STORE_SELECTED)
/**
 * Records the store without changing the place or the option, unlike `createStoreSelectedAction`.
 */
export const createSetStoreFromCartAction = (store: CartStore) => ({
  type: SET_SELECTED_STORE,
  payload: { store },
})
export const createSelectAddressModeAction = () => ({
  type: SELECT_ADDRESS_MODE,
  payload: FREIGHT_SELECTION_MODE.ADDRESS_LIST,
})
export const createSelectZipCodeModeAction = () => ({
  type: SELECT_CEP_MODE,
  payload: FREIGHT_SELECTION_MODE.FIND_BY_ZIPCODE,
})
/** Rolls back a choice of place that the session refused. A postal code that was typed since stays. */
export const createFormerSelectedAction = createAction<FreightSelection>(FORMER_SELECTED)
/** Resets the whole selection, not the address alone. */
export const createResetSelectedAddressAction = () => ({ type: RESET_SELECTED_ADDRESS })

const selectMode = (selection: FreightSelection, freightSelectionMode: Mode) => ({
  ...selection,
  freightSelectionMode,
})

export const reducer = reducerOf(initialState, {
  // An address chosen earlier stays in the slice, but `getSelectedAddress` ignores it once
  // delivery is calculated from a postal code.
  [CEP_CHANGED]: (selection, cep: string) => ({
    ...selection,
    cep,
    freightCalculatedFrom: FREIGHT_CALCULATED_FROM.ZIPCODE,
    freightSelectionMode: FREIGHT_SELECTION_MODE.FIND_BY_ZIPCODE,
    selectedOption: null,
  }),
  // Changes the postal code alone: the chosen option, the mode and what delivery is calculated
  // from stay.
  [CEP_CHANGED_FOR_LOGGED_USERS]: (selection, cep: string) => ({ ...selection, cep }),
  // Drops the address and the option but, unlike `CEP_CHANGED`, leaves the mode and
  // `freightCalculatedFrom` as they were.
  [CEP_INSERTED]: (selection, cep: string) => ({
    ...selection,
    cep,
    selectedOption: null,
    selectedAddress: null,
  }),
  [FREIGHT_OPTION_SELECTED]: (selection, optionId?: string | null) => ({
    ...selection,
    selectedOption: optionId ?? null,
  }),
  [SELECT_CEP_MODE]: selectMode,
  [SELECT_ADDRESS_MODE]: selectMode,
  [SELECT_STORE_MODE]: selectMode,
  // The postal code must be emptied, because `getRequestedCep` prefers a code in the slice to the
  // address. Without an option, the default one of the new quote applies.
  [ADDRESS_SELECTED]: (selection, selectedAddress: CustomerAddress) => ({
    ...selection,
    selectedAddress,
    cep: '',
    selectedOption: null,
    freightCalculatedFrom: FREIGHT_CALCULATED_FROM.ADDRESS,
    freightSelectionMode: FREIGHT_SELECTION_MODE.ADDRESS_LIST,
  }),
  // A pickup counts as delivery to the store's own postal code, which is empty if the store has no
  // address. The option's id is the one in `FREIGHT_OPTIONS`.
  [STORE_SELECTED]: (selection, store: CartStore) => ({
    ...selection,
    freightCalculatedFrom: FREIGHT_CALCULATED_FROM.ZIPCODE,
    selectedStoreId: store.id ?? null,
    store,
    cep: store.address?.zipCode ?? '',
    selectedOption: 'PICK_UP_IN_STORE',
  }),
  [SET_SELECTED_STORE]: (selection, { store }: { store: CartStore }) => ({
    ...selection,
    selectedStoreId: store.id ?? null,
    store,
  }),
  // `former` is a whole earlier selection. If it was calculated from postal code 01001000, that
  // code comes back. If it was calculated from an address, the present code stays, so what the
  // customer typed in the meantime isn't lost. The present mode stays in both cases.
  [FORMER_SELECTED]: ({ cep, freightSelectionMode }, former: FreightSelection) => ({
    ...former,
    cep: former.freightCalculatedFrom === FREIGHT_CALCULATED_FROM.ZIPCODE ? former.cep : cep,
    freightSelectionMode,
  }),
  [RESET_SELECTED_ADDRESS]: () => initialState,
  [RESET_FREIGHT_SELECTION]: () => initialState,
})
