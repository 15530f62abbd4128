/*
 * Chooses between a single card and a titled carousel by the number of products. Every card is
 * given the same first product as the live one, so the order of the list decides which card is
 * tagged as on air.
 */
import type { TextStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { PreviewCarousel } from '../../../content_engine'
import type { TvProduct } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import type { LiveTvSettings } from './liveTvMarks'
import { LiveTVProductCell } from './LiveTVProductCell'

/** What a video presents; the first product is the one on air. */
export function PresentedProducts({ products, inverted, configs }: PresentedProductsProps) {
  // For an empty list this is undefined, and the single card below then draws nothing.
  const [first] = products
  if (products.length < 2) return <LiveTVProductCell product={first} liveProd={first} configs={configs} />
  return (
    <>
      <Text style={[title, { fontSize: BrandManager.font.size.xxxl }]}>Produtos apresentados</Text>
      <PreviewCarousel
        items={products}
        renderItem={(product) => <LiveTVProductCell product={product} liveProd={first} configs={configs} />}
        slideWidth={80}
        activeSlideAlignment="start"
        showPagination={false}
        inverted={inverted}
      />
    </>
  )
}
type PresentedProductsProps = { products: TvProduct[]; inverted?: boolean; configs?: LiveTvSettings }

/**
 * The font size is left out here and added at render, where it is read from the brand.
 */
const title: TextStyle = { marginVertical: 12, marginHorizontal: 18, fontWeight: 'bold', color: 'black' }
