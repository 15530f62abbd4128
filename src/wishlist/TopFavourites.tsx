import { Fragment } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { ElevatedCard, ProductCell } from '../content_blocks'
import { PreviewCarousel } from '../content_engine'
import type { ProductCellRecord } from '../core/api'
import { BrandManager, type BrandKey } from '../core/brand'
import { useOpener } from '../core/links'

/** Saved products whose price has dropped. */
export function TopFavourites({ products }: { products: ProductCellRecord[] }) {
  const open = useOpener()
  if (!products.length) return null
  const Frame = isCard[BrandManager.brand] ? Fragment : ElevatedCard
  return (
    <View style={area}>
      <Text accessibilityRole="header" style={title}>
        os seus favoritos, com um precinho ainda melhor :)
      </Text>
      <PreviewCarousel
        // Restarts the carousel when a product is removed.
        key={products.length}
        items={products}
        renderItem={(product) => (
          <Frame>
            {/* As the first of a list, each cell has no margin above it. */}
            <ProductCell
              product={product}
              index={0}
              numberOfLines={2}
              onPress={() => open({ product: product.prodId })}
            />
          </Frame>
        )}
        itemBorderRadius={4}
        activeSlideAlignment="start"
        loop
      />
    </View>
  )
}

const area: ViewStyle = { paddingTop: 16 }
const title: TextStyle = {
  marginHorizontal: 12,
  marginBottom: 12,
  fontSize: 16,
  fontWeight: 'bold',
  color: '#333',
}
/** Whether the brand's product cell is already a card. */
const isCard: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
