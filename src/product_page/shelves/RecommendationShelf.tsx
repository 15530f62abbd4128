import type { ViewStyle } from 'react-native'
import { Card, getTextTransform, Title, Wrapper } from '../../design_kit'
import { useBrand } from '../store/pageHooks'
import { useShelf } from './useShelf'
import { ShelfProductCard } from './ShelfProductCard'

/** The products recommended at a placement of the page. */
export function RecommendationShelf({ productId, placement, variant = 'primary' }: RecommendationShelfProps) {
  const brand = useBrand()
  const { type, title = '', products } = useShelf(productId, placement)
  if (!products.length) return null
  return (
    <Card variant={variant}>
      {title !== '' && (
        <Title size="sm" spacing={null}>
          {getTextTransform(brand, title)}
        </Title>
      )}
      <Wrapper horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
        {products.map((product, index) => (
          <ShelfProductCard key={product.id} product={product} shelf={{ type, title, position: index + 1 }} />
        ))}
      </Wrapper>
    </Card>
  )
}
type RecommendationShelfProps = {
  /** The product whose page shows the shelf. */
  productId: string
  placement: string
  variant?: string
}

const row: ViewStyle = { gap: 15, paddingTop: 15 }
