/*
 * Picks at most one stamp for a product. The caller decides whether it is used, and that wins over
 * the recommendation, which is worked out here from the product and the configuration.
 */
import type { ViewStyle } from 'react-native'
import { Badge, Svg, Text, View } from '../../design_kit'
import { isRecommendedProduct } from '../product/formatProduct'
import { useConfiguration } from '../store/pageHooks'
import { useProduct } from '../store/productHooks'

/** Marks a used product, or else one that the shop recommends. */
export function ProductStamp({ productId, isUsed }: { productId: string; isUsed: boolean }) {
  const configuration = useConfiguration()
  const product = useProduct(productId)
  if (isUsed) return <Badge style={apart}>Usado</Badge>
  // Without a product record there is nothing to judge, so no stamp is shown.
  if (!product || !isRecommendedProduct(product, configuration)) return null
  return <RecommendedProductStamp mainColor={configuration.mainColor} />
}

const RecommendedProductStamp = ({ mainColor }: { mainColor: string }) => (
  <View inline style={[stamp, apart]}>
    <Svg image="icon-heart-full-bf" width={14} height={16} fill={mainColor} />
    <Text strong size="sm" color="dark">
      BF
    </Text>
  </View>
)

const apart: ViewStyle = { marginBottom: 10 }
/**
 * `alignSelf` keeps the border close around the icon and text, where a column would otherwise
 * stretch it to full width.
 */
const stamp: ViewStyle = {
  alignSelf: 'flex-start',
  alignItems: 'center',
  gap: 5,
  paddingHorizontal: 6,
  paddingVertical: 2,
  borderWidth: 1,
  borderColor: 'black',
  borderRadius: 4,
}
