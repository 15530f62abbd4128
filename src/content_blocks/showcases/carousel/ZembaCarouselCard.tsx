import { View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Svg } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { ElevatedCard } from '../../media/ElevatedCard'
import { BadgePicture } from '../../parts/BadgePicture'
import { DiscountFlag } from '../../parts/DiscountFlag'
import { isInStock, isUsed } from '../../parts/productState'
import { ProductPicture } from '../../parts/ProductPicture'
import { RatingStars } from '../../parts/RatingStars'
import { CardFooter } from './CardFooter'
import { WalletOrCardLine } from './WalletOrCardLine'
import type { CarouselItem } from './useCarouselItems'

/** A product on a tall card: picture, name, price, the best way to pay, and how it is delivered. */
export function ZembaCarouselCard({ product, onPress }: ZembaCarouselCardProps) {
  const { image, badgeUrl, discountBadgeText, name, price } = product
  const width = screenWidth()
  return (
    <ElevatedCard onPress={onPress} style={[card, { width: 0.4 * width, height: 0.8 * width }]}>
      <View>
        <ProductPicture image={image} style={[picture, { aspectRatio: width < 350 ? 1.4 : 1.2 }]} />
        <View style={veil} />
        <BadgePicture badgeImage={badgeUrl} />
        <DiscountFlag discountBadgeText={discountBadgeText} style={flag} />
      </View>
      <View style={[body, { opacity: isInStock(product) ? 1 : 0.32 }]}>
        <ScalableText numberOfLines={2} style={nameText}>
          {name}
        </ScalableText>
        <RatingLine product={product} />
        <ScalableText style={priceText}>{price}</ScalableText>
        <WalletOrCardLine product={product} />
      </View>
      <CardFooter product={product} />
    </ElevatedCard>
  )
}
type ZembaCarouselCardProps = { product: CarouselItem; onPress: () => void }

/** The stars, beside what speaks for the product or about its condition. */
function RatingLine({ product }: { product: CarouselItem }) {
  const { rating, conditions, stamps } = product
  return (
    <View style={ratingLine}>
      {Boolean(rating) && (
        <View style={{ width: '50%', marginRight: 4 }}>
          <RatingStars rating={rating} size={8.5} />
        </View>
      )}
      {isUsed({ conditions }) ? (
        <Text style={tag}>Usado</Text>
      ) : (
        stamps?.['sl-ovranaindica'] && (
          <>
            <Svg image="icon-brand" width={12} height={12} fill={BrandManager.colors.primary} />
            <Text style={[tag, { marginLeft: 3 }]}>Indica</Text>
          </>
        )
      )}
    </View>
  )
}

const card: ViewStyle = { flexGrow: 0, flexDirection: 'column', marginLeft: 12, marginTop: 5 }
const picture: ImageStyle = { width: '100%', borderTopLeftRadius: 4, borderTopRightRadius: 4 }
/** Sets white pictures off from the white card. */
const veil: ViewStyle = {
  position: 'absolute',
  width: '100%',
  aspectRatio: 1.1,
  backgroundColor: 'black',
  opacity: 0.02,
}
const flag: ViewStyle = { position: 'absolute', top: 4, right: 4, borderRadius: 30 }
const body: ViewStyle = { flex: 1, paddingHorizontal: 16, overflow: 'hidden' }
const nameText: TextStyle = { marginTop: 16, fontSize: 14, color: '#888888' }
const ratingLine: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 16 }
const tag: TextStyle = { fontSize: 11, fontWeight: 'bold', color: '#333333' }
const priceText: TextStyle = { marginTop: 8, fontSize: 16, fontWeight: '500', color: 'black' }
