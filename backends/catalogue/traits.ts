/** What sets single products apart from their kind, by product id. */
const traits = {
  /** Not out yet: so many days are left until its launch. */
  preSale: { '1291014': 24, '1293014': 45, '1297025': 12, '1292412': 60 },
  /** On no site: it is bought for a store. */
  storesOnly: ['1294100', '1295300', '1296300'],
  /** The model that arrives is left to chance. */
  assorted: ['1299110', '1299311'],
  subscribersOnly: ['1295000', '1291313'],
} as const

const has = (ids: readonly string[], { id }: { id: string }) => ids.includes(id)

export const daysToLaunch = ({ id }: { id: string }) =>
  new Map<string, number>(Object.entries(traits.preSale)).get(id)
export const isInStoresOnly = (product: { id: string }) => has(traits.storesOnly, product)
export const isForSubscribersOnly = (product: { id: string }) => has(traits.subscribersOnly, product)
export const isAssorted = (product: { id: string }) => has(traits.assorted, product)
