import { createElement } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { PublishedBlock } from '../blocks/PublishedBlock'
import { useHotsiteState } from '../state/HotsitePageContext'
import type { ListRow } from './listRows'
import { MoreProducts } from './MoreProducts'
import { HotsiteProductRow } from './HotsiteProductRow'
import { ResultSummary } from './ResultSummary'
import { SellerRow } from './SellerRow'
import { SubcategoryRow } from './SubcategoryRow'
import { StuckToolbar, ToolbarInPlace } from './StuckToolbar'

/** A row at its place, or the copy of one that sticks to the top. */
export function ListRowView({ row, isStuck }: { row: ListRow; isStuck: boolean }) {
  switch (row.kind) {
    case 'content':
      return <PublishedBlock entry={row.entry} />
    case 'product':
      return <HotsiteProductRow cell={row.cell} position={row.position} />
    case 'subcategory':
      return <SubcategoryRow entry={row.entry} isFirst={row.isFirst} isLast={row.isLast} />
    case 'sellerHeader':
      return <SellerRow />
    case 'storeInfo':
      return <SellerRow isStore />
    case 'dailyOffer':
      return <DailyOffer />
    case 'toolbar':
      return isStuck ? <StuckToolbar /> : <ToolbarInPlace />
    case 'summary':
      return <ResultSummary />
    case 'nothingFound':
      return (
        <View style={notice}>
          <Text style={{ fontSize: 16, fontWeight: 'bold' }}>Nenhum resultado encontrado</Text>
          <Text style={{ fontSize: 14, color: '#666' }}>Altere os filtros e tente novamente.</Text>
        </View>
      )
    case 'moreProducts':
      return <MoreProducts />
  }
}

/** The chain's own offer of the day, above the results of a search. */
function DailyOffer() {
  const searchTerm = useHotsiteState((state) => state.searchTerm)
  return createElement(BrandManager.getPlugin(dailyOffer), { searchTerm })
}

export const dailyOffer = 'KelmDailyOfferSearchContainer'

const notice: ViewStyle = { alignItems: 'center', gap: 8, padding: 40 }
