import { View, type TextStyle, type ViewStyle } from 'react-native'
import { MinimumOrderBar, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { PushButton, type PushButtonLook } from '../../../design_kit'
import { raised } from '../../../platform/raised'
import { ink } from '../parts/looks'

/** What the basket holds of the store, how far it is from the store's minimum, and the way to it. */
export function StoreBasketBar(props: StoreBasketBarProps) {
  const { numberOfProducts, totalPrice, isOpening, onPressShowCart } = props
  const { progress = 0, progressText, progressAmmountMissing } = props
  return (
    <View style={panel}>
      {progress > 0 && (
        <View style={{ gap: 6 }}>
          <Text style={small}>{progressText}</Text>
          <MinimumOrderBar progress={progress}>
            {progress < 1 && <Text style={missing}>{progressAmmountMissing}</Text>}
          </MinimumOrderBar>
        </View>
      )}
      <View style={row}>
        <Text style={count}>{numberOfProducts}</Text>
        <Text style={[small, { flex: 1 }]}>{numberOfProducts === 1 ? 'produto' : 'produtos'}</Text>
        <Text style={total}>{totalPrice}</Text>
      </View>
      <PushButton
        look={look}
        label="ver cesta"
        aria-label="ver cesta"
        isBusy={isOpening}
        onPress={onPressShowCart}
        style={{ backgroundColor: BrandManager.colors.primary }}
      />
    </View>
  )
}
type StoreBasketBarProps = {
  /** How many pieces. */
  numberOfProducts: number
  totalPrice: string
  /** How much of the minimum order is reached: 1 is all of it. Missing for a store without a minimum. */
  progress?: number
  progressText?: string
  progressAmmountMissing?: string
  /** The basket was asked for, and is about to open. */
  isOpening?: boolean
  onPressShowCart: () => void
}

const panel: ViewStyle = { gap: 8, padding: 12, paddingTop: 8, backgroundColor: 'white', ...raised(12) }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 }
const small: TextStyle = { fontSize: 12, color: '#666' }
const missing: TextStyle = { fontSize: 14, textAlign: 'center', color: '#2f2f2f' }
const count: TextStyle = {
  minWidth: 32,
  height: 32,
  paddingHorizontal: 4,
  borderWidth: 2,
  borderColor: '#e0e0e0',
  borderRadius: 4,
  fontSize: 14,
  lineHeight: 28,
  fontWeight: 'bold',
  textAlign: 'center',
  color: ink,
}
const total: TextStyle = { fontSize: 20, fontWeight: 'bold', color: ink }
const look: PushButtonLook = {
  Text,
  text: { fontSize: 16, fontWeight: 'bold', color: 'white' },
  box: { height: 49, borderRadius: 4 },
  spinner: 'white',
}
