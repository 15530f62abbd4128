import { Text } from '../../../brand_views'
import { useShellTitle } from '../navigation'
import { useCatalogue } from '../state/KelmStore'

/** What the chosen store has on its shelves. */
export function StoreCatalogScreen() {
  const name = useCatalogue(({ selectedStore }) => selectedStore?.name)
  useShellTitle(name)
  return <Text>{name}</Text>
}
