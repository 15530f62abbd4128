/*
 * Folds the refunds to original payments into one, so that a customer who paid in several ways
 * picks a single option. The given options are not modified.
 */
import type { RefundOptions, RefundPart, RefundValue } from './AfterSalesRecord'

export const partOf = ({ id, group, value, paymentSeq }: RefundPart): RefundPart => ({
  id,
  group,
  value,
  paymentSeq,
})

/** Merges several original payments into one way to refund, which comes first. */
export function mergePayments(options: RefundOptions | undefined): RefundOptions | undefined {
  // With fewer than two original payments the options come back as they were, undefined included.
  const values = options?.refundValues ?? []
  const payments = values.filter(({ group }) => group === 'ORIGINAL_PAYMENT')
  if (payments.length < 2) return options
  const merged: RefundValue = {
    id: 'MANY_PAYMENTS',
    label: payments.flatMap(({ label }) => label || []).join(' e '),
    values: payments.map(partOf),
  }
  // The merged entry has no `group`, so a second pass finds no payments to merge. `includes`
  // compares by identity, which works because `payments` holds the same objects as `values`.
  return { ...options, refundValues: [merged, ...values.filter((value) => !payments.includes(value))] }
}
