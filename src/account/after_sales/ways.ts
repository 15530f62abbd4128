/** The three requests: what the customer has to choose, whether money goes back, and whether the parcel must. */
export const ways = {
  CANCEL: { requires: ['CANCEL', 'QUANTITY', 'REASON', 'REFUND'], refunds: true, plansCarrier: false },
  RETURN: { requires: ['RETURN', 'QUANTITY', 'REASON', 'REFUND'], refunds: true, plansCarrier: true },
  EXCHANGE: {
    requires: ['EXCHANGE', 'QUANTITY', 'REASON', 'EXCHANGE_TYPE'],
    refunds: false,
    plansCarrier: true,
  },
}
export type Way = keyof typeof ways
