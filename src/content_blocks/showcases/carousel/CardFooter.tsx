import { View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Svg } from '../../../design_kit'
import { isInStock } from '../../parts/productState'
import type { CarouselItem } from './useCarouselItems'

/** How the product reaches the customer, or that there is none left. */
export function CardFooter({ product }: { product: CarouselItem }) {
  return <View style={footer}>{contentOf(product)}</View>
}

function contentOf(product: CarouselItem) {
  const { primary } = BrandManager.colors
  if (!isInStock(product)) return <Text style={soldOut}>ops! vendemos todo o estoque</Text>
  if (product.isInternationalProduct)
    return (
      <>
        <Svg image="icon-airplane" width={22} height={22} fill={primary} />
        <Text style={[grey, { marginLeft: 4, fontSize: 14 }]}>internacional</Text>
      </>
    )
  if (!product.pickupStoreIncluded) return null
  return (
    <>
      <Svg image="icon-pickup-store" width={13} height={17} fill={primary} />
      <ScalableText numberOfLines={1} style={pickup}>
        pegue ou receba
        <Text style={grey}> hoje!</Text>
      </ScalableText>
    </>
  )
}

const footer: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  width: '100%',
  aspectRatio: 3.77,
  paddingHorizontal: 8,
  borderTopWidth: 2,
  borderTopColor: '#f8f8f8',
}
const grey: TextStyle = { color: '#666666' }
const pickup: TextStyle = { marginLeft: 3, fontSize: 11, fontWeight: 'bold', color: '#E60014' }
const soldOut: TextStyle = { fontSize: 12, color: '#333333', textAlign: 'center' }
