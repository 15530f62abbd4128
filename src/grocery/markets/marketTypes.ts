import type { Market, MarketType } from './marketRecords'

const all: MarketType = { id: 0, label: 'todos' }
const others: MarketType = { id: -1, label: 'outros mercados' }

/** Names for the types that the partner doesn't name. */
const usual: MarketType[] = [
  { id: 1, label: 'supermercados' },
  { id: 4, label: 'mercados express' },
  { id: 6, label: 'mercados especializados' },
  { id: 7, label: 'ovrana' },
]

export type MarketGroup = { type: MarketType; markets: Market[] }

/** Groups markets by type, in the partner's order of types. No market is left out. */
export function marketGroups(list: readonly Market[], known: readonly MarketType[]): MarketGroup[] {
  const named = [...known, ...usual].filter(
    ({ id }, place, types) => types.findIndex((one) => one.id === id) === place,
  )
  const groups = named.map((type) => ({
    type: { id: type.id, label: type.label.toLowerCase() },
    markets: list.filter(({ typeId }) => typeId === type.id),
  }))
  const rest = list.filter(({ typeId }) => !named.some(({ id }) => id === typeId))
  return [...groups, { type: others, markets: rest }].filter(({ markets }) => markets.length)
}

/** What the customer can choose from: all of them, or one type. */
export const marketTypes = (groups: readonly MarketGroup[]) => [all, ...groups.map(({ type }) => type)]
