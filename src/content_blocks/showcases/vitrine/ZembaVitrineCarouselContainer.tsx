/*
 * Loads a shelf through useShelf and lays its products in a horizontal list, with a spinner in
 * their place while they load. The records arrive complete, so each cell is given its product and
 * ProductListCellContainer has no id to look up.
 */
import { FlatList, View, type ViewStyle } from 'react-native'
import { type BlockProps } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { Col, Loading } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { ProductListCellContainer } from './ProductListCellContainer'
import { useShelf } from './useShelf'

/** The products of a shelf side by side. */
export function ZembaVitrineCarouselContainer({ componentData, configs, onPress }: ShelfRowProps) {
  // Nothing here shows favourites, so they aren't asked for. That also makes the key useShelf
  // loads by a constant false, and another customer causes no reload.
  const { loading, products } = useShelf(componentData, configs, { fetchFavorites: false })
  // On a screen 360 wide this is 120: each cell is then 150 wide and the spinner's box 240 high.
  const imageSize = screenWidth() / 3
  if (loading)
    return (
      <View style={[waiting, { height: 2 * imageSize }]}>
        <Loading size="lg" variant="default" />
      </View>
    )
  return (
    <FlatList
      horizontal
      data={products}
      keyExtractor={(_product, index) => String(index)}
      renderItem={({ item }) => (
        <Col style={{ width: imageSize + 30 }} verticalAlign="flex-start">
          <ProductListCellContainer
            productCell={item}
            screen="hotsite"
            variant="vertical"
            showInfo={false}
            showPrime={false}
            showInstallment={false}
            onPress={(product) => onPress?.(product)}
          />
        </Col>
      )}
      showsHorizontalScrollIndicator={false}
    />
  )
}
/**
 * The handler takes a product record, which is how the pick-up shelf can read prodId from it.
 */
type ShelfRowProps = Pick<BlockProps, 'componentData' | 'configs'> & {
  onPress?: (product: ProductCellRecord) => void
}

const waiting: ViewStyle = { width: '100%', alignItems: 'center', justifyContent: 'center' }
