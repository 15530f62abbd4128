/*
 * Looks up the product cells for a list of published offers and stacks them as touchable rows. The
 * lookup goes by product id, and a press goes back from the cell to its offer by the same id, to
 * see whether that offer has a link of its own. Blank room holds the place while the lookup runs,
 * and with no cells nothing is drawn.
 */
import { View } from 'react-native'
import {
  productIdOf,
  productIdsOf,
  useProductCells,
  type BlockConfigs,
  type PublishedItem,
} from '../../content_engine'
import type { ProductCellRecord } from '../../core/api'
import { useOpener } from '../../core/links'
import { HighRoom } from '../parts/Room'
import { ProductListCell } from './list_cell/ProductListCell'

/** Products on offer below one another; an offer may lead to a page of its own. */
export function DailyOfferList({ offers, navigation, screenProps, configs }: DailyOfferListProps) {
  const open = useOpener(configs ?? screenProps?.configs)
  const { cells, loading } = useProductCells(productIdsOf(offers), 'hotsite')
  // Reserves 190 for each offer, so three offers hold 570 until their cells arrive.
  if (loading) return <HighRoom height={190 * offers.length} />
  if (!cells.length) return null

  function press(cell: ProductCellRecord) {
    // The first offer with the id wins: where two offers name one product, both rows follow the
    // first one's link.
    const link = offers.find((offer) => productIdOf(offer) === cell.prodId)?.href
    // A missing or empty link opens the product itself. With a link, a standalone feature goes to
    // its own Hotsite route, and otherwise the opener takes the link.
    if (!link) open({ product: cell.prodId })
    else if (screenProps?.configs?.standalone)
      navigation?.navigate('Hotsite', { item: { ...cell, link }, fetchSlug: true })
    else open({ link: String(link) })
  }
  return (
    <View style={{ backgroundColor: '#ebeef0' }}>
      {cells.map((cell, index) => (
        <ProductListCell
          key={`${cell.prodId}-${index}`}
          {...cell}
          onPress={() => press(cell)}
          style={{ minHeight: 120 }}
        />
      ))}
      <View style={{ height: 10 }} />
    </View>
  )
}

type DailyOfferListProps = {
  offers: PublishedItem[]
  /** The feature's own navigator, where it runs without the shell's. */
  navigation?: { navigate: (route: string, parameters: object) => void }
  screenProps?: { configs?: BlockConfigs }
  configs?: BlockConfigs
}
