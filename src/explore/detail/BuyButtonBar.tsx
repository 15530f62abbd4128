/*
 * Shows a bar with the price including delivery on the left and a buy button on the right. It
 * holds no state: product, variation and quote come from the parent, which also handles the press.
 * `totalOf` does the sum separately from the view, so it can be used without the bar.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { formatMoney, moneyInCentsFormat } from '../../core/formats'
import { PushButton, type PushButtonLook } from '../../design_kit'
import type { FreightSummary, TabDetail } from '../store/detailSlice'

/** The total with delivery, and the button that buys. A product that can't be delivered has none. */
export function BuyButtonBar({ product, sku, freight, isQuoting, title, onPress }: BuyButtonBarProps) {
  if (freight?.errorMessage) return null
  const { primary, primary_dark } = BrandManager.colors
  // The total is hidden during a quote, so an outdated sum never stands beside the spinner. The
  // button depends on the variation alone and stays usable meanwhile.
  return (
    <View style={bar}>
      <View style={{ flex: 1 }}>
        {isQuoting && <LoadingSpinner size="small" />}
        {!isQuoting && product && freight && (
          <>
            <ScalableText style={{ fontSize: 12, color: '#666' }}>Total + Frete:</ScalableText>
            <ScalableText numberOfLines={1} adjustsFontSizeToFit style={total}>
              {totalOf(product.price ?? '', freight)}
            </ScalableText>
          </>
        )}
      </View>
      <PushButton
        look={buy}
        label={title}
        isDisabled={!sku}
        onPress={onPress}
        style={{ backgroundColor: primary, borderBottomColor: primary_dark }}
      />
    </View>
  )
}
type BuyButtonBarProps = Omit<TabDetail, 'seller' | 'isLoading'> & { title: string; onPress: () => void }

/** The price including delivery. */
export function totalOf(price: string, freight: FreightSummary) {
  // Not every summary has a value. The empty string then fails the check below, and the plain
  // price is returned, as it is for a value without an amount in "R$".
  const added = 'value' in freight ? freight.value : ''
  if (!added.includes('R$')) return price
  // Adds in cents, because sums of decimal fractions can be slightly off. A price of 1050 and
  // delivery of 525 make 1575, and `formatMoney` gets 15.75.
  return `R$ ${formatMoney((Number(moneyInCentsFormat(price)) + Number(moneyInCentsFormat(added))) / 100)}`
}

const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 68,
  paddingHorizontal: 10,
  borderTopWidth: 1,
  borderColor: '#ddd',
  backgroundColor: '#f1f1f1',
}
const total: TextStyle = { fontSize: 20, fontWeight: 'bold' }
const buy: PushButtonLook = {
  Text: ScalableText,
  text: { color: 'white', fontSize: 16 },
  box: { width: 190, height: 50, borderBottomWidth: 3 },
}
