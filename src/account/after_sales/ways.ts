/** The kinds of request: the choices that they require, whether money is refunded, and whether a parcel goes back. */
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
