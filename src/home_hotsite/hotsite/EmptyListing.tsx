import { View } from 'react-native'
import { Placeholder } from '../../brand_views'
import { Toolbar } from './list/Toolbar'
import { useHotsiteState } from './state/HotsitePage'

/** Nothing was found: another term may help, or other filters where there are any. */
export function EmptyListing() {
  const hasFilters = useHotsiteState(({ type, filters }) => type !== 'search' && filters.length > 1)
  const hasToolbar = useHotsiteState(
    ({ productListExists, emojiSearch }) => productListExists && !emojiSearch,
  )
  const advice = hasFilters ? 'Altere os filtros' : 'Altere o termo de busca'
  return (
    <View style={{ flex: 1 }}>
      {hasFilters && hasToolbar && <Toolbar />}
      <Placeholder title="Nenhum resultado encontrado" message={`${advice} e tente novamente`} />
    </View>
  )
}
