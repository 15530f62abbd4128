import { useGrocery } from '../store/GroceryState'
import { handsOver, isUsable } from './marketRules'
import { marketGroups } from './marketTypes'

/** The markets to choose from, by type, and the chosen type. */
export function useMarketGroups() {
  const { list = [], types, currentType, currentDelivery } = useGrocery(({ store }) => store)
  const shown = list.filter((market) => isUsable(market) && handsOver(market, currentDelivery))
  // `types` is missing until the types have been loaded, or failed to load.
  const groups = types ? marketGroups(shown, types) : []
  /** All types, where there is no market of the chosen one. */
  const current = groups.some(({ type }) => type.id === currentType) ? currentType : 0
  return { groups, current }
}
