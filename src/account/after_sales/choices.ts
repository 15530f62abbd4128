import type { PayloadAction } from '@reduxjs/toolkit'
import type { Id } from '../../core/answers'
import type {
  AfterSalesRecord,
  CarrierOption,
  Option,
  ProductObj,
  QuantityOption,
  Reason,
  RefundOptions,
  RefundPart,
  Replacement,
  Variation,
} from './AfterSalesRecord'
import { initialSteps, type AfterSalesState, type BankField, type ChosenProducts } from './AfterSalesState'
import { addUnit, removeUnit } from './chosenProducts'
import { mergePayments, partOf } from './refunds'

type State = AfterSalesState
type Chosen<Value> = PayloadAction<{ option: Value; index: number }>
type Unit = PayloadAction<{ variation: Variation; option: Replacement }>

/** A reducer for choosing one of several options, by its value and its position. */
const choice = <Value>(reducer: (state: State, action: Chosen<Value>) => void) => ({
  reducer,
  prepare: (option: Value, index: number) => ({ payload: { option, index } }),
})
const unit = (change: typeof addUnit) => ({
  reducer(state: State, { payload: { variation, option } }: Unit) {
    const chosen = change(state.chooseProducts, variation, option, state.quantity.quantity)
    if (chosen === state.chooseProducts) return
    Object.assign(state.chooseProducts, chosen)
    state.selectedValues.exchangeType = similarProducts(chosen)
  },
  prepare: (variation: Variation, option: Replacement) => ({ payload: { variation, option } }),
})

/** What the customer chooses and types, which becomes the request. */
export const choices = {
  SET_INITIAL_OPTIONS: {
    reducer(
      state: State,
      { payload }: PayloadAction<{ option: Option; index: number; record: AfterSalesRecord }>,
    ) {
      const { option, index, record } = payload
      const { id, label } = option
      if (id !== 'RETURN' && id !== 'EXCHANGE') return
      const key = id === 'RETURN' ? 'return' : 'exchange'
      const { productObj = {}, buttonLabel, buttonType } = record[key] ?? {}
      Object.assign(state, initialSteps)
      state.initialOptions = { selectedIndex: index, id, label }
      state.data = [{ ...state.data?.[0], ...record[key] }]
      state.selectedValues = { [key]: { id, obj: productObj } }
      state.button = { label: buttonLabel, type: buttonType, loading: false }
      showInstructions(state, record)
    },
    prepare: (option: Option, index: number, record: AfterSalesRecord) => ({
      payload: { option, index, record },
    }),
  },
  SET_CANCEL_VALUE(state: State, { payload = {} }: PayloadAction<ProductObj | undefined>) {
    state.selectedValues = { cancel: { id: 'CANCEL', obj: payload } }
  },

  SET_QUANTITY: choice<QuantityOption>((state, { payload: { option, index } }) => {
    if (state.carrierOptions && option.value !== state.quantity.quantity) planAnew(state)
    state.quantity = { selectedIndex: index, quantity: option.value }
    state.selectedValues.quantity = { id: 'QUANTITY', obj: { quantity: option.value } }
    if (state.exchangeType.id === 'SAME_PRODUCT') state.selectedValues.exchangeType = sameProduct(state)
  }),
  GET_REFUND_OPTIONS: {
    reducer(state: State, { payload }: PayloadAction<RefundOptions | undefined>) {
      state.refund = { selectedIndex: -1, refundOptions: payload ?? false }
      delete state.selectedValues.refund
    },
    prepare: ({ refundOptions }: QuantityOption) => ({ payload: mergePayments(refundOptions) }),
  },
  RESET_REFUND({ selectedValues }: State) {
    delete selectedValues.refund
    delete selectedValues.bank
  },
  SET_REFUND: choice<RefundPart>(({ refund, selectedValues }, { payload: { option, index } }) => {
    refund.selectedIndex = index
    refund.refundType = option.id
    selectedValues.refund ??= { id: 'REFUND', obj: { refunds: [] } }
    selectedValues.refund.obj.refunds.push(partOf(option))
  }),

  SET_EXCHANGE_TYPE: choice<Option>((state, { payload: { option, index } }) => {
    const { id } = option
    if (id !== 'SAME_PRODUCT' && id !== 'SIMILAR_PRODUCT') return
    state.exchangeType = { selectedIndex: index, id }
    if (id === 'SAME_PRODUCT') state.selectedValues.exchangeType = sameProduct(state)
    else state.selectedValues.exchangeType = similarProducts(state.chooseProducts)
  }),
  ADD_CHOOSE_PRODUCTS: unit(addUnit),
  REMOVE_CHOOSE_PRODUCTS: unit(removeUnit),

  CHOOSE_REASON(state: State, { payload }: PayloadAction<{ buttonLabel?: string; item: Reason }>) {
    const { buttonLabel, item } = payload
    state.reason.buttonLabel = buttonLabel
    const cause = { id: item.causeId, description: item.label, reasons: [{ id: item.reasonId }] }
    state.selectedValues.reason = { id: 'REASON', obj: { causes: [cause] } }
  },
  OPEN_TEXTINPUT_COMMENT: (state: State) => void (state.comment = { showTextInput: true }),
  CLOSE_TEXTINPUT_COMMENT(state: State) {
    state.comment = { showTextInput: false, textComment: null }
    delete state.selectedValues.comment
  },
  COMMENT_HANDLE_TEXT({ comment, selectedValues }: State, { payload }: PayloadAction<string>) {
    comment.textComment = payload
    selectedValues.comment = { id: 'COMMENT', obj: { note: payload } }
  },

  SET_INITIAL_BANK({ bank, selectedValues }: State) {
    const { bankId: id, account, agencyDigit, digit, agencyId } = bank
    selectedValues.bank = { id: 'BANK', obj: { id, account, agencyDigit, digit, agencyId } }
  },
  CHOOSE_BANK(
    { bank, selectedValues }: State,
    { payload }: PayloadAction<{ buttonLabel?: string; bankId?: Id }>,
  ) {
    Object.assign(bank, payload)
    selectedValues.bank = { id: 'BANK', obj: { ...selectedValues.bank?.obj, id: payload.bankId } }
  },
  BANK_HANDLE_TEXT: {
    reducer(
      { bank, selectedValues }: State,
      { payload: { field, text } }: PayloadAction<{ field: BankField; text: string }>,
    ) {
      bank[field] = text
      selectedValues.bank = { id: 'BANK', obj: { ...selectedValues.bank?.obj, [field]: text } }
    },
    prepare: (field: BankField, text: string) => ({ payload: { field, text } }),
  },

  /** The entry must stay the last one in the request, so it is removed before it is set. */
  SET_CARRIER_OPTIONS: choice<CarrierOption>((state, { payload: { option, index } }) => {
    if (!state.carrierOptions) return
    state.carrierOptions.selectedIndex = index
    delete state.selectedValues.carrierOptions
    state.selectedValues.carrierOptions = { id: state.carrierOptions.id ?? '', obj: option.obj }
  }),
}

export function showInstructions(state: State, record: AfterSalesRecord) {
  const { instructionTitle: title, instructionBody: body, instructionHeader: header } = record
  Object.assign(state.instructionModal, { title, body, header })
}

/** The ways to send a parcel back depend on the quantity, so they must be requested again. */
function planAnew(state: State) {
  const { buttonLabel: label, buttonType: type } = state.data?.[0] ?? {}
  state.carrierOptions = undefined
  delete state.selectedValues.carrierOptions
  Object.assign(state.button, { label, type })
}

const exchangeType = (id: string, newItems: object[]) => ({ id: 'EXCHANGE_TYPE', obj: { id, newItems } })

function sameProduct({ selectedValues, quantity: { quantity } }: State) {
  const { id, skuId, productId } = selectedValues.exchange?.obj.originalItems?.[0] ?? {}
  return exchangeType('SAME_PRODUCT', [{ id, skuId, quantity, productId }])
}
const similarProducts = ({ products }: ChosenProducts) =>
  exchangeType('SIMILAR_PRODUCT', Object.values(products))
