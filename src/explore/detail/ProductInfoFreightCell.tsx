/*
 * Shows the product's price and, below it, the state of the delivery quote. A chosen variation
 * that is out of stock replaces both with a notice, and a product without variations draws
 * nothing. A press on the quote is left to the caller's onPress.
 */
import { Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import type { FreightSummary, TabDetail } from '../store/detailSlice'
import { line, LinkText, row } from './cells'

/** The prices of the product and of its delivery. */
export function ProductInfoFreightCell({ product, sku, freight, isQuoting, onPress }: PriceProps) {
  if (!product?.skus?.length) return null
  // Stock is text here, and 'false' is a truthy string, so it needs its own comparison. No chosen
  // variation, or one without a stock value, counts as unavailable as well.
  if (!sku?.stock || sku.stock === 'false') {
    return (
      <View style={[prices, line]}>
        <ScalableText style={{ fontSize: 18, fontWeight: 'bold' }}>
          Produto indisponível no momento.
        </ScalableText>
      </View>
    )
  }
  // The spinner wins over a quote. When quoting has ended without one, as happens when no postal
  // code is known, the prices stand alone.
  return (
    <>
      <View style={[prices, line]}>
        {product.priceFrom ? <ScalableText style={former}>{product.priceFrom}</ScalableText> : null}
        <ScalableText style={{ fontSize: 24, fontWeight: 'bold' }}>{product.price}</ScalableText>
      </View>
      {isQuoting && (
        <View style={{ height: 80 }}>
          <LoadingSpinner size="small" />
        </View>
      )}
      {!isQuoting && freight && (
        <Pressable accessibilityRole="button" onPress={onPress} style={[row, line, { paddingVertical: 10 }]}>
          <Quote freight={freight} />
          <LinkText>OPÇÕES DE FRETE</LinkText>
        </Pressable>
      )}
    </>
  )
}
type PriceProps = Omit<TabDetail, 'seller' | 'isLoading'> & { onPress: () => void }

/**
 * Compared with undefined and not by truthiness, so even an empty message takes the error branch.
 */
const Quote = ({ freight }: { freight: FreightSummary }) =>
  freight.errorMessage === undefined ? (
    <View style={{ flex: 1 }}>
      <ScalableText>Frete:</ScalableText>
      <ScalableText style={{ color: '#666' }}>Econômico</ScalableText>
      <ScalableText numberOfLines={1}>
        <ScalableText style={{ fontWeight: 'bold' }}>{freight.value}</ScalableText> - {freight.time}
      </ScalableText>
    </View>
  ) : (
    <View style={{ flex: 1 }}>
      <ScalableText style={{ maxWidth: 170, color: 'red' }}>{freight.errorMessage}</ScalableText>
    </View>
  )

const prices: ViewStyle = {
  minHeight: 60,
  justifyContent: 'center',
  paddingVertical: 8,
  paddingHorizontal: 15,
  backgroundColor: 'white',
}
const former: TextStyle = { color: '#666', textDecorationLine: 'line-through' }
