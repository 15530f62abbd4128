/** How a delivery behaves when the customer cancels, returns or exchanges it. */
export type AfterSalesCase = {
  /** The quantity of its first product, 1 by default. */
  units?: number
  /** Paid in two ways. */
  isSplit?: boolean
  /** Too late for any request. */
  isOver?: boolean
  onlyReturn?: boolean
  /** Sold out, so that it can't be exchanged. */
  isSoldOut?: boolean
  /** Asks for the way to send the parcel back before it accepts a request. */
  plansCarrier?: boolean
  /** The answer to a request that isn't simply accepted. */
  answer?: 'refuses' | 'fails' | 'waits'
}

/** Assigned by the order's age. Further deliveries of an order get the next cases. */
const cases: AfterSalesCase[] = [
  {},
  { units: 3, plansCarrier: true },
  { isSplit: true },
  { isOver: true },
  { answer: 'refuses' },
  { units: 2, plansCarrier: true },
  { answer: 'fails' },
  { answer: 'waits' },
  { onlyReturn: true, plansCarrier: true },
  { isSoldOut: true },
]

export const caseOf = (order: number, delivery: number) => cases[(order + delivery) % cases.length]!
