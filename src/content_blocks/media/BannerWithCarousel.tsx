/*
 * Draws a coloured panel with a header picture, an optional node under it and a looping carousel
 * of product cells. The panel is placed absolutely and drawn first, so the parts that follow lie
 * on top of it and decide its height. A press on a cell turns its index into tracking parameters
 * and opens the product by its prodId, along with the brand.
 */
import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { PreviewCarousel, type FlexTessikModel } from '../../content_engine'
import type { ProductCellRecord } from '../../core/api'
import { useOpener } from '../../core/links'
import { pfmParams } from '../../core/tracking'
import { screenWidth } from '../../platform/screenSize'
import { LoadingPicture } from '../parts/LoadingPicture'
import { ProductCell } from '../products/brand_cell/ProductCell'

/** A coloured panel under a header picture, with products that go round over its lower part. */
export function BannerWithCarousel(props: BannerWithCarouselProps) {
  const { productCells, headerImageURL, backgroundColor, carouselHeader, finalDate, tessikObject } = props
  const { brand = 'teka' } = props
  const openTarget = useOpener()
  // Both the product and its index are needed here: the index goes into the tracking parameters
  // with the panel's own position, which is undefined where no tessikObject was given.
  function open({ prodId }: ProductCellRecord, index: number) {
    const place = pfmParams('Home', 'oferta-do-dia', tessikObject?.position, index, 'vit_tessik')
    openTarget({ product: prodId, parameters: place, brand })
  }
  return (
    <View style={{ paddingBottom: 12 }}>
      <View style={[panel, { backgroundColor }]} />
      <View style={header}>
        <LoadingPicture image={headerImageURL} width={screenWidth() - 20} height={90} />
      </View>
      {carouselHeader}
      <PreviewCarousel
        loop
        items={productCells}
        itemBorderRadius={4}
        activeSlideAlignment="start"
        showPagination={false}
        paddingHorizontal={12}
        style={products}
        renderItem={(cell, index) => (
          <View style={{ backgroundColor: 'white' }}>
            <ProductCell product={{ finalDate, ...cell }} index={index} onPress={() => open(cell, index)} />
          </View>
        )}
      />
    </View>
  )
}
type BannerWithCarouselProps = {
  productCells: ProductCellRecord[]
  headerImageURL: string
  backgroundColor?: string
  /** Stands under the header picture. */
  carouselHeader?: ReactNode
  /** The end of the offers that have none of their own. */
  finalDate?: string
  tessikObject?: FlexTessikModel
  brand?: string
}

/** Lies behind all the rest, and is as high. */
const panel: ViewStyle = { position: 'absolute', inset: 0, marginHorizontal: 10, borderRadius: 15 }
/**
 * The height repeats the 90 of the picture, and the side margins of 10 make up the 20 taken from
 * the screen's width, so these values change together. The hidden overflow cuts the picture to the
 * round upper corners.
 */
const header: ViewStyle = {
  height: 90,
  marginHorizontal: 10,
  borderTopLeftRadius: 15,
  borderTopRightRadius: 15,
  overflow: 'hidden',
}
/**
 * The negative margin pulls the carousel 4 points up over what stands before it.
 */
const products: ViewStyle = { width: '100%', marginTop: -4 }
