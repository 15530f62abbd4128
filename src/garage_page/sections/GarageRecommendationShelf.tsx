import type { ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { Carousel, Title, View } from '../../design_kit'
import type { Shelf } from '../api/loadShelves'
import { ShelfProductCard } from './ShelfProductCard'

/** Recommended products side by side. */
export function GarageRecommendationShelf({ title, products }: Shelf) {
  const open = useOpener()
  return (
    <View style={block}>
      {title && <Title style={{ paddingHorizontal: 12 }}>{title}</Title>}
      <Carousel>
        {products.map((product) => (
          <ShelfProductCard
            key={product.id}
            {...product}
            onPress={() => open({ deeplink: `ovra://produto/${product.id}` })}
          />
        ))}
      </Carousel>
    </View>
  )
}

const block: ViewStyle = { paddingVertical: 15 }
