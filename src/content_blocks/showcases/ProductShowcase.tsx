import { FlatList, StyleSheet, View, type ImageStyle, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../brand_views'
import {
  productIdOf,
  productIdsOf,
  PublicationLabel,
  textsOf,
  useProductCells,
  type BlockProps,
  type FlexTessikModel,
} from '../../content_engine'
import type { ProductCellRecord } from '../../core/api'
import { useOpener } from '../../core/links'
import { Touchable } from '../../design_kit'
import { ProductBannerSlide } from '../media/gallery/ProductBannerSlide'
import { BadgePicture } from '../parts/BadgePicture'
import { ProductPicture } from '../parts/ProductPicture'

/** One product in large, over a row of others that go with it. */
export function ProductShowcase({ publicationData, configs, item, screen = '' }: ProductShowcaseProps) {
  const component = publicationData?.component
  const productId = productIdOf(component)
  const openTarget = useOpener(configs)
  const open = (product?: string) => openTarget(product ? { product } : undefined)
  const { cells, loading } = useProductCells([productId], screen)
  const [main] = cells
  const { cells: others, loading: areOthersComing } = useProductCells(
    productIdsOf(component?.children),
    screen,
  )
  const { titleText, titleImage, productImage, tagText } = textsOf(component)
  const hasBanner = Boolean(main || loading || productImage || tagText)
  if (!hasBanner && !others.length && !areOthersComing)
    return <PublicationLabel configs={configs} model={item} />
  return (
    <>
      <PublicationLabel configs={configs} model={item} />
      <BrandContainer
        title={titleText}
        titleAsImage={titleImage}
        innerContainerType="flat"
        cardElevated={false}
        style={{ marginBottom: 10 }}
      >
        {hasBanner && (
          <View style={banner}>
            <ProductBannerSlide
              product={{
                prodId: productId ?? '',
                name: main?.name ?? '',
                price: main?.price,
                image: main?.image,
              }}
              component={{ backgroundImage: productImage || undefined, tagText }}
              galleryHeight={250}
              isShowcase
              onPress={() => open(productId)}
            />
          </View>
        )}
        {(others.length > 0 || areOthersComing) && (
          <FlatList
            horizontal
            data={others}
            keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
            renderItem={({ item: other }) => (
              <SmallProduct product={other} onPress={() => open(other.prodId)} />
            )}
            showsHorizontalScrollIndicator={false}
            style={row}
            contentContainerStyle={{ gap: 12 }}
          />
        )}
      </BrandContainer>
    </>
  )
}
type ProductShowcaseProps = BlockProps & {
  /** The model, on the home page. */
  item?: FlexTessikModel
  /** Whose settings the services read; without it those that all screens share. */
  screen?: string
}

function SmallProduct({ product, onPress }: { product: ProductCellRecord; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} accessibilityLabel={product.name} style={small}>
      <ProductPicture image={product.image} style={smallPicture} />
      <View style={veil} />
      <BadgePicture badgeImage={product.badgeImage} size={30} style={{ top: 5, left: 5 }} />
    </Touchable>
  )
}

const banner: ViewStyle = { height: 250, marginHorizontal: 12, borderRadius: 10, overflow: 'hidden' }
const row: ViewStyle = { height: 100, margin: 12 }
const small: ViewStyle = {
  width: 100,
  height: 100,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 10,
  overflow: 'hidden',
}
const smallPicture: ImageStyle = { width: 90, height: 90, borderRadius: 10 }
/** Sets white pictures off from the page. */
const veil: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: 'black', opacity: 0.06 }
