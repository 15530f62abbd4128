import { createElement } from 'react'
import { View, type ViewStyle } from 'react-native'
import { LoadingSpinner, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { PublishedBlock } from '../blocks/PublishedBlock'
import { useHotsiteState } from '../state/HotsitePage'
import type { ListRow } from './listRows'
import { ProductRow } from './ProductRow'
import { ResultSummary } from './ResultSummary'
import { SellerRow } from './SellerRow'
import { SubcategoryRow } from './SubcategoryRow'
import { Toolbar } from './Toolbar'

export function ListRowView({ row }: { row: ListRow }) {
  switch (row.kind) {
    case 'content':
      return <PublishedBlock entry={row.entry} />
    case 'product':
      return <ProductRow cell={row.cell} position={row.position} />
    case 'subcategory':
      return <SubcategoryRow entry={row.entry} isFirst={row.isFirst} isLast={row.isLast} />
    case 'sellerHeader':
      return <SellerRow />
    case 'storeInfo':
      return <SellerRow isStore />
    case 'dailyOffer':
      return <DailyOffer />
    case 'toolbar':
      return <Toolbar />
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
      return (
        <View style={spinner}>
          <LoadingSpinner size="small" />
        </View>
      )
  }
}

/** The chain's own offer of the day, above the results of a search. */
function DailyOffer() {
  const searchTerm = useHotsiteState((state) => state.searchTerm)
  return createElement(BrandManager.getPlugin(dailyOffer), { searchTerm })
}

export const dailyOffer = 'KelmDailyOfferSearchContainer'

const notice: ViewStyle = { alignItems: 'center', gap: 8, padding: 40 }
const spinner: ViewStyle = { height: 60 }
