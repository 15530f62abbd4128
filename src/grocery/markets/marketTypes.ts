import type { Market, MarketType } from './marketRecords'

const all: MarketType = { id: 0, label: 'todos' }

/** The types that the customer can choose from: those that a market near has, after one for all of them. */
export function marketTypes(known: readonly MarketType[], markets: readonly Market[] = []): MarketType[] {
  const near = known.filter(({ id }) => markets.some(({ typeId }) => typeId === id))
  return [all, ...near.map(({ id, label }) => ({ id, label: label.toLowerCase() }))].filter(
    ({ id }, place, types) => types.findIndex((one) => one.id === id) === place,
  )
}
