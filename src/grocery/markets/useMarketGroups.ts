import { useGrocery } from '../store/GroceryState'
import { handsOver, isUsable } from './marketRules'
import { marketGroups } from './marketTypes'

/** The markets to choose from, by type, and the chosen type. */
export function useMarketGroups() {
  const { list = [], types, currentType, currentDelivery } = useGrocery(({ store }) => store)
  const shown = list.filter((market) => isUsable(market) && handsOver(market, currentDelivery))
  // Nothing shows until it is known what the types are called, or that nobody tells.
  const groups = types ? marketGroups(shown, types) : []
  /** All of them, once there is none of the chosen type near. */
  const current = groups.some(({ type }) => type.id === currentType) ? currentType : 0
  return { groups, current }
}
