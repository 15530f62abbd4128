/** What is special about the requests for a delivery. */
export type AfterSalesCase = {
  /** How many units of its first product it holds: one, unless told. */
  units?: number
  /** Paid in two ways. */
  isSplit?: boolean
  /** Too late for any request. */
  isOver?: boolean
  onlyReturn?: boolean
  /** Sold out, so that it can't be exchanged. */
  isSoldOut?: boolean
  /** Asks how the parcel goes back before it takes a request. */
  plansCarrier?: boolean
  /** How it answers a request that it doesn't just take. */
  answer?: 'refuses' | 'fails' | 'waits'
}

/** Of an order's first delivery, by the order's age; the next deliveries of an order are the next cases. */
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
