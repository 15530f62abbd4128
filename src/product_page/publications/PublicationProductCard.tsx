import type { ComponentData } from '../../core/api'
import { useOpener } from '../../core/links'
import { Touchable, useTheme, View } from '../../design_kit'
import { screenWidth } from '../../platform/screenSize'
import { usePageState } from '../store/usePageState'
import { layoutOf } from './cardLayout'
import { ProductInformation } from './ProductInformation'
import { ProductPhoto } from './ProductPhoto'
import { readPublishedProduct } from './publishedProduct'

/** A product that editors published. A tap opens its page. */
export function PublicationProductCard({ component }: { component: ComponentData }) {
  const { brand, elevation } = useTheme()
  const open = useOpener()
  const record = usePageState(({ products }) => products[String(component.productId)])
  const product = readPublishedProduct({ ...component, ...record })
  const { variant, url, backgroundColor = 'white' } = product
  const layout = layoutOf(variant)
  return (
    <Touchable
      accessibilityRole="link"
      onPress={() => open({ deeplink: url.startsWith('/') ? `${brand}:/${url}` : url })}
      style={[
        { boxShadow: elevation.xxs[brand], backgroundColor, borderRadius: 4, overflow: 'hidden' },
        layout.isRow ? { flexDirection: 'row' } : { width: Math.min(0.75 * screenWidth(), 232) },
        layout.margins,
      ]}
    >
      <View style={{ width: layout.photoWidth, backgroundColor: 'white' }}>
        <ProductPhoto product={product} layout={layout} />
      </View>
      <View style={layout.isRow && { flex: 1 }}>
        <ProductInformation product={product} layout={layout} />
      </View>
    </Touchable>
  )
}
