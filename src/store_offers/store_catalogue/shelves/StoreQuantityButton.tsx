import { Image, Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Loading } from '../../../design_kit'
import { ink } from '../parts/looks'

/** Adds a product to the basket, then changes its quantity. */
export function StoreQuantityButton(props: StoreQuantityButtonProps) {
  const { name, quantity, addPress, incPress, decPress, loading = false, style } = props
  const accent = BrandManager.colors.primary
  const of = (action: string) => [action, name].filter(Boolean).join(': ')
  /** Hides the text while the spinner is over it. */
  const beneath = { opacity: loading ? 0 : 1 }
  const step = (label: string, picture: string, onPress: () => void) => (
    <Pressable accessibilityRole="button" accessibilityLabel={of(label)} onPress={onPress} style={part}>
      <Image source={globalThis.assets[picture]} resizeMode="contain" style={sign} />
    </Pressable>
  )
  return (
    // A press between the buttons mustn't open the product.
    <Pressable
      accessible={false}
      tabIndex={-1}
      aria-busy={loading}
      onPress={() => undefined}
      style={[box, style]}
    >
      {quantity ? (
        <>
          {step('diminuir', 'iconRemove', decPress)}
          <Text accessibilityLabel={`${quantity} na cesta`} style={[count, beneath]}>
            {quantity}
          </Text>
          {step('aumentar', 'iconAdd', incPress)}
        </>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={of('adicionar')}
          onPress={addPress}
          style={part}
        >
          <Text style={[word, { color: accent }, beneath]}>adicionar</Text>
        </Pressable>
      )}
      {loading && (
        <View style={cover}>
          <Loading color="white" />
        </View>
      )}
      <View style={[frame, { borderColor: quantity ? '#e0e0e0' : accent }]} />
    </Pressable>
  )
}
type StoreQuantityButtonProps = {
  /** The product's name, for screen readers. */
  name?: string
  quantity: number
  addPress: () => void
  incPress: () => void
  decPress: () => void
  loading?: boolean
  style?: StyleProp<ViewStyle>
}

const box: ViewStyle = {
  width: '100%',
  maxWidth: 132,
  height: 44,
  flexDirection: 'row',
  alignItems: 'center',
  borderRadius: 4,
  overflow: 'hidden',
  backgroundColor: 'white',
}
const part: ViewStyle = { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' }
const sign = { width: 20, height: 20 }
const count: TextStyle = { flex: 1, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: ink }
const word: TextStyle = { fontSize: 14, fontWeight: 'bold' }
const over: ViewStyle = { position: 'absolute', inset: 0, pointerEvents: 'none' }
const cover: ViewStyle = { ...over, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.3)' }
/** The border lies over the buttons, so that they take touches up to the edge. */
const frame: ViewStyle = { ...over, borderWidth: 2, borderRadius: 4 }
