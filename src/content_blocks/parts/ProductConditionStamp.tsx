/*
 * Puts at most one stamp on a product: "Usado" or "Pré-Venda". The used one is tried first but
 * needs `showUsedStamp` in the settings of the given screen; the pre-sale one needs no setting. A
 * product to which neither applies gets nothing, not even an empty box.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager, type BrandKey } from '../../core/brand'
import { useConfig } from '../../core/config'
import { isPreSale, isUsed } from './productState'

/** Marks a used product, where the screen's settings ask for it, else one that is sold before its launch. */
export function ProductConditionStamp({ product, screen }: ProductConditionStampProps) {
  const { extras } = useConfig(screen)
  const { lightGray, darkGray } = BrandManager.colors
  const size = { fontSize: BrandManager.font.size.xs }
  // Without `extras` or with the setting off, a used product falls through to the pre-sale check
  // and may still get that stamp.
  if (extras?.showUsedStamp && isUsed(product)) {
    const { box, ink } = usedLooks[BrandManager.brand]
    return (
      <View style={[used, box]}>
        <Text style={[text, size, ink]}>Usado</Text>
      </View>
    )
  }
  if (!isPreSale(product)) return null
  return (
    <View style={[preSale, { borderColor: lightGray }]}>
      <Text style={[text, size, { color: darkGray, fontWeight: 'bold' }]}>Pré-Venda</Text>
    </View>
  )
}
type ProductConditionStampProps = {
  product: Pick<ProductCellRecord, 'conditions' | 'launchingAt' | 'stock'>
  /** The section of the settings to ask. */
  screen: string
}

const grey: ViewStyle = { backgroundColor: '#f1f1f1' }
const outlined: ViewStyle = { backgroundColor: 'white', borderWidth: 1, borderColor: 'black' }
const black: TextStyle = { color: 'black', fontWeight: 'bold' }
/**
 * The running brand's box and ink come after the shared styles. Only pilo draws an outline on
 * white; the others use a grey box, and ovra a softer ink.
 */
const usedLooks: Record<BrandKey, { box: ViewStyle; ink: TextStyle }> = {
  ovra: { box: grey, ink: { color: '#666' } },
  teka: { box: grey, ink: black },
  pilo: { box: outlined, ink: black },
  vrun: { box: grey, ink: black },
}

const used: ViewStyle = { width: 50, marginTop: 4, borderRadius: 3, alignItems: 'center' }
/**
 * The border's colour is missing here because it is taken from the brand's colours when drawing.
 */
const preSale: ViewStyle = { width: 85, borderRadius: 3, borderWidth: 1 }
const text: TextStyle = { lineHeight: 20, textAlign: 'center' }
