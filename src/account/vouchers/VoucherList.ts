/** A voucher, with the texts of its back end. */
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
  /** Shown when the action has succeeded. */
  labelButtonMessage?: string
  sacId?: string
  action?: string
  alertErrorTitle?: string
  alertErrorMessage?: string
}

/** The vouchers of one state. With the id "ATTENTION" it is a notice instead. */
export type VoucherList = { id?: string; title?: string; message?: string; values?: Voucher[] }
export type VouchersResult = { vouchersList?: VoucherList[]; quantity?: number }
