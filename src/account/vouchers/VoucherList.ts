/** A voucher, in the words of its back end. */
export type Voucher = {
  code?: string
  availableValue?: string
  labelAvailableValue?: string
  totalValue?: string
  labelTotalValue?: string
  status?: string
  labelStatus?: string
  validationDate?: string
  labelValidationDate?: string
  /** Without it the voucher has no action. */
  labelButton?: string
  /** Says that the action worked. */
  labelButtonMessage?: string
  sacId?: string
  action?: string
  alertErrorTitle?: string
  alertErrorMessage?: string
}

/** The vouchers of one state, or with the id "ATTENTION" a notice in their place. */
export type VoucherList = { id?: string; title?: string; message?: string; values?: Voucher[] }
export type VouchersResult = { vouchersList?: VoucherList[]; quantity?: number }
