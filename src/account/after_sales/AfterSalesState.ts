import type { Id } from '../../core/answers'
import type {
  AfterSalesRecord,
  CarrierOption,
  ProductObj,
  RefundOptions,
  RefundPart,
  Replacement,
} from './AfterSalesRecord'

export type SelectedEntry<Obj = unknown> = { id: string; obj: Obj }
export type BankAccount = {
  id?: Id
  agencyId?: string
  agencyDigit?: string
  account?: string
  digit?: string
}
export type BankField = 'agencyId' | 'agencyDigit' | 'account' | 'digit'

/** What the customer chose, in the order in which it is sent. */
export type SelectedValues = {
  cancel?: SelectedEntry<ProductObj>
  return?: SelectedEntry<ProductObj>
  exchange?: SelectedEntry<ProductObj>
  quantity?: SelectedEntry<{ quantity: number }>
  refund?: SelectedEntry<{ refunds: RefundPart[] }>
  bank?: SelectedEntry<BankAccount>
  reason?: SelectedEntry<{ causes: { id?: Id; description?: string; reasons: { id?: Id }[] }[] }>
  comment?: SelectedEntry<{ note: string }>
  exchangeType?: SelectedEntry<{ id: string; newItems: object[] }>
  carrierOptions?: SelectedEntry
}

export type ChosenProduct = Replacement & { quantity: number; moreInformation: string }
/** The replacements chosen so far, by their SKU. */
export type ChosenProducts = { products: Record<string, ChosenProduct>; totalQuantity: number }

export type AfterSalesState = {
  isLoading: boolean
  isLoadingFailed?: boolean
  /** The answer as it came, without the customer's choices; used to detect changes. */
  records?: AfterSalesRecord[]
  /** Screens show only the first record. */
  data?: AfterSalesRecord[]
  /** A request was sent but not answered, so it may have been accepted. */
  isInDoubt?: boolean
  initialOptions: { selectedIndex: number; id?: 'RETURN' | 'EXCHANGE'; label?: string }
  selectedValues: SelectedValues
  quantity: { selectedIndex: number; quantity?: number }
  refund: { selectedIndex: number; refundOptions: RefundOptions | false; refundType?: Id }
  bank: Omit<BankAccount, 'id'> & {
    /** The refunds that need a bank account. */
    requiredBank: Id[]
    buttonLabel?: string
    bankId?: Id
    showModal: boolean
  }
  reason: { buttonLabel?: string; showModal: boolean }
  comment: { showTextInput: boolean; textComment?: string | null }
  button: { label?: string; type?: string; loading?: boolean }
  exchangeType: { selectedIndex: number; id?: string }
  chooseProducts: ChosenProducts & { showModal: boolean }
  instructionModal: { showModal: boolean; title?: string; body?: string; header?: string }
  carrierOptions?: {
    id?: string
    label?: string
    hintCarrier?: string
    options?: CarrierOption[]
    selectedIndex: number
  }
}

/** What is reset when the customer chooses between return and exchange. */
export const initialSteps = {
  quantity: { selectedIndex: -1 },
  refund: { selectedIndex: -1, refundOptions: false },
  reason: { showModal: false },
  comment: { showTextInput: false, textComment: null },
  exchangeType: { selectedIndex: -1 },
  chooseProducts: { showModal: false, products: {}, totalQuantity: 0 },
  carrierOptions: undefined,
} satisfies Partial<AfterSalesState>

export const INITIAL_STATE: AfterSalesState = {
  isLoading: true,
  initialOptions: { selectedIndex: -1 },
  selectedValues: {},
  bank: { requiredBank: ['CREDIT_ACCOUNT', 'KELM', 'DEBIT_ACCOUNT', 'BILL'], showModal: false },
  button: {},
  instructionModal: { showModal: false },
  ...initialSteps,
}
