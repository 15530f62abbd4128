import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AfterSalesRecord, CarrierPlanning } from './AfterSalesRecord'
import { INITIAL_STATE, type AfterSalesState } from './AfterSalesState'
import { choices, showInstructions } from './choices'

type State = AfterSalesState
type Records = PayloadAction<AfterSalesRecord[]>
const fail = (state: State) => void Object.assign(state, { isLoading: false, isLoadingFailed: true })
const show = (state: State, { payload }: Records) =>
  void Object.assign(state, { records: payload, data: payload, isLoading: false, isLoadingFailed: false })

/** The request about one line of an order: the options, and the customer's choices. */
const slice = createSlice({
  name: 'EXCHANGE_CANCELED',
  initialState: INITIAL_STATE,
  reducers: {
    ...choices,
    SET_INITIAL_STATE: () => INITIAL_STATE,
    IS_LOADING_REC: (state, { payload }: PayloadAction<boolean>) => void (state.isLoading = payload),
    GET_RETURN_OR_EXCHANGE: show,
    GET_RETURN_OR_EXCHANGE_ERROR: fail,
    GET_CANCELED(state, action: Records) {
      show(state, action)
      const [record = {}] = action.payload
      const { buttonLabel: label, buttonType: type } = record
      Object.assign(state.button, { label, type, loading: false })
      showInstructions(state, record)
    },
    GET_CANCELED_ERROR: fail,
    GET_CARRIER_OPTIONS(state, { payload }: PayloadAction<CarrierPlanning>) {
      const { carrierOptions: options, buttonLabel, ...planning } = payload
      state.carrierOptions = { ...planning, options, selectedIndex: -1 }
      state.button = { label: buttonLabel, type: 'POST', loading: false }
    },

    BUTTON_IS_LOADING: ({ button }) => void (button.loading = true),
    BUTTON_IS_NOT_LOADING: ({ button }) => void (button.loading = false),
    ANSWER_IS_MISSING: (state) => void (state.isInDoubt = true),

    OPEN_MODAL_BANK: ({ bank }) => void (bank.showModal = true),
    CLOSE_MODAL_BANK: ({ bank }) => void (bank.showModal = false),
    OPEN_MODAL_REASON: ({ reason }) => void (reason.showModal = true),
    CLOSE_MODAL_REASON: ({ reason }) => void (reason.showModal = false),
    OPEN_MODAL_CHOOSE_PRODUCTS: ({ chooseProducts }) => void (chooseProducts.showModal = true),
    CLOSE_MODAL_CHOOSE_PRODUCTS: ({ chooseProducts }) => void (chooseProducts.showModal = false),
    OPEN_INSTRUCTION_MODAL: ({ instructionModal }) => void (instructionModal.showModal = true),
  },
})

const ofCustomer = new Set(Object.keys(choices).map((name) => `${slice.name}/${name}`))

/** Ignores the customer's choices and input while a request is being sent. */
export const exchangeCanceledReducer: typeof slice.reducer = (state, action) =>
  state?.button.loading && ofCustomer.has(action.type) ? state : slice.reducer(state, action)

export const {
  SET_INITIAL_STATE: setInitialStateREC,
  IS_LOADING_REC: isLoading,
  GET_RETURN_OR_EXCHANGE: getReturnOrExchangeSuccess,
  GET_RETURN_OR_EXCHANGE_ERROR: getReturnOrExchangeError,
  GET_CANCELED: getCanceledSuccess,
  GET_CANCELED_ERROR: getCanceledError,
  GET_CARRIER_OPTIONS: getCarrierOptions,
  SET_INITIAL_OPTIONS: setInitialOptions,
  SET_CANCEL_VALUE: setCancelValue,
  SET_QUANTITY: setQuantity,
  GET_REFUND_OPTIONS: getRefundOptions,
  RESET_REFUND: resetRefund,
  SET_REFUND: setRefund,
  SET_EXCHANGE_TYPE: setExchangeType,
  ADD_CHOOSE_PRODUCTS: addChooseProduct,
  REMOVE_CHOOSE_PRODUCTS: removeChooseProduct,
  CHOOSE_REASON: chooseReason,
  COMMENT_HANDLE_TEXT: commentHandleText,
  SET_INITIAL_BANK: setInitialBank,
  CHOOSE_BANK: chooseBank,
  BANK_HANDLE_TEXT: bankHandleText,
  SET_CARRIER_OPTIONS: setCarrierOptions,
  BUTTON_IS_LOADING: buttonIsLoading,
  BUTTON_IS_NOT_LOADING: buttonIsNotLoading,
  ANSWER_IS_MISSING: answerIsMissing,
  OPEN_MODAL_BANK: openModalBank,
  CLOSE_MODAL_BANK: closeModalBank,
  OPEN_MODAL_REASON: openModalReason,
  CLOSE_MODAL_REASON: closeModalReason,
  OPEN_MODAL_CHOOSE_PRODUCTS: openModalChooseProducts,
  CLOSE_MODAL_CHOOSE_PRODUCTS: closeModalChooseProducts,
  OPEN_INSTRUCTION_MODAL: openInstructionModal,
  OPEN_TEXTINPUT_COMMENT: openTextInputComment,
  CLOSE_TEXTINPUT_COMMENT: closeTextInputComment,
} = slice.actions
