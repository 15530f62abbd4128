import { orElse } from '../../core/failures'
import { storage } from '../../platform/storage'
import type { ExploreProduct } from '../store/records'
import type { ExploreSession } from '../store/sessionSlice'

/** What the swipe games store on the device for a customer. */
export type TinderData = {
  isSorted: boolean
  isStarted: boolean
  date: string | null
  products: ExploreProduct[]
  likedProductsIndexes: number[]
  numberSorted: number | null
  productIndex: number | null
  isTinderCompleted: boolean
  skipOnboarding: boolean
  skipLikeOnboarding: boolean
  skipDislikeOnboarding: boolean
  skipSwipeOnboarding: boolean
}
type Kind = { write: (value: unknown) => string; read: (text: string) => unknown }

const flag: Kind = { write: (value) => (value ? '1' : ''), read: Boolean }
const text: Kind = { write: (value) => String(value ?? ''), read: (kept) => kept || null }
const count: Kind = { write: (value) => String(value || ''), read: (kept) => (kept ? Number(kept) : null) }
const place: Kind = { ...count, write: (value) => (Number.isInteger(value) ? String(value) : '') }
const list: Kind = {
  write: (value) => (Array.isArray(value) ? JSON.stringify(value) : ''),
  read: readList,
}

const fields: Record<keyof TinderData, [prefix: string, kind: Kind]> = {
  isSorted: ['@TinderSortedByCustomerId:', flag],
  isStarted: ['@TinderStartedByCustomerId:', flag],
  date: ['@TinderDateByCustomerId:', text],
  products: ['@TinderProductsByCustomerId:', list],
  likedProductsIndexes: ['@TinderlikedProductsIndexesByCustomerId:', list],
  numberSorted: ['@TinderNumberSortedByCustomerId:', count],
  productIndex: ['@TinderProductIndexByCustomerId:', place],
  isTinderCompleted: ['@TinderCompletedByCustomerId:', flag],
  skipOnboarding: ['@TinderSkipOnboardingByCustomerId:', flag],
  skipLikeOnboarding: ['@TinderSkipOnboardingLikeByCustomerId:', flag],
  skipDislikeOnboarding: ['@TinderSkipDislikeOnboardingByCustomerId:', flag],
  skipSwipeOnboarding: ['@TinderSkipSwipeOnboardingByCustomerId:', flag],
}
const names = Object.keys(fields) as (keyof TinderData)[]
type Owner = Pick<ExploreSession, 'customerId' | 'sitePage'>

const keyOf = (name: keyof TinderData, { customerId, sitePage }: Owner) =>
  `${fields[name][0]}${customerId}${sitePage && `:${sitePage}`}`

export const TinderStorage = {
  async getTinderData(owner: Owner) {
    const kept = await orElse<Record<string, string | null>, Record<string, null>>(
      'getTinderData error',
      {},
      () => storage.readAll(names.map((name) => keyOf(name, owner))),
    )
    return Object.fromEntries(
      names.map((name) => [name, fields[name][1].read(kept[keyOf(name, owner)] ?? '')]),
    ) as TinderData
  },
  /** Writes the given values at once. The others stay. */
  setTinderData: (owner: Owner, values: Partial<TinderData>) =>
    storage.writeAll(
      Object.fromEntries(
        names
          .filter((name) => name in values)
          .map((name) => [keyOf(name, owner), fields[name][1].write(values[name])]),
      ),
    ),
}

function readList(kept: string) {
  try {
    const value = JSON.parse(kept) as unknown
    return Array.isArray(value) ? value : []
  } catch {
    return []
  }
}
