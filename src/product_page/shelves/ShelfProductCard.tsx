import type { ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { ProductCard, View, type ProductCardProps } from '../../design_kit'
import { isHardcover, type ProductProperty } from '../product/attributes'
import { isRecommendedProduct } from '../product/formatProduct'
import { useConfiguration } from '../store/pageHooks'
import { usePageDispatch } from '../store/usePageState'
import { openRecommended, type ShelfPlace } from './openRecommended'
import type { ShelfProduct } from './useShelf'

/** A recommended product. A tap opens its page. */
export function ShelfProductCard({ product, shelf }: { product: ShelfProduct; shelf: ShelfPlace }) {
  const dispatch = usePageDispatch()
  const configuration = useConfiguration()
  const open = useOpener()
  const { tags, attributes, ...card } = product.record as CardRecord
  return (
    <View style={column}>
      <ProductCard
        {...card}
        price={undefined}
        url={undefined}
        variant="vertical"
        stampImage={tags?.[0] && `${configuration.stampsDir}${tags[0]}.png`}
        recommendedProduct={isRecommendedProduct({ tags }, configuration)}
        hardcover={Boolean(isHardcover({ attributes: [{ properties: attributes?.slice(0, 1) }] }))}
        onPress={() => open({ leave: () => dispatch(openRecommended(product, shelf)) })}
      />
    </View>
  )
}
/** Recommendations have the fields of the product card. */
type CardRecord = ProductCardProps & {
  readonly tags?: readonly string[]
  readonly attributes?: readonly ProductProperty[]
}

const column: ViewStyle = { width: 150 }
