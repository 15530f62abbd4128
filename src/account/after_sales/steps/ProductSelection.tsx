/*
 * Offers a field that opens the product chooser, and lists below it what the store holds as
 * chosen, each with its picture, name and quantity. The list is read-only here: changes go through
 * the chooser, and the new selection comes back from the store.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Image } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import { openModalChooseProducts } from '../afterSalesSlice'
import { useAfterSales } from '../useAfterSales'
import { ChoiceField } from './ChoiceField'
import { Step } from './Step'

/** The products that the customer has chosen in exchange. */
export function ProductSelection() {
  const { record, chooseProducts } = useAfterSales()
  const dispatch = useDispatch()
  // `products` is an object, so integer-like keys come out in ascending order, not in the order of
  // choosing: keys 20 and then 10 would list 10 first. When it is empty, the heading is left out
  // as well. The field above gets no `value`, so it keeps its placeholder even when products are
  // chosen.
  const chosen = Object.values(chooseProducts.products)
  return (
    <Step title={record.variationLabel}>
      <ChoiceField placeholder="Selecionar produtos" onPress={() => dispatch(openModalChooseProducts())} />
      {!!chosen.length && (
        <BrandText
          accessibilityRole="header"
          content="Produtos selecionados para troca"
          fontType="bold"
          style={heading}
        />
      )}
      {chosen.map(({ skuId, img, label = '', moreInformation, quantity }) => (
        <View key={skuId} style={[row, { borderLeftColor: BrandManager.colors.primary }]}>
          <Image src={img} style={picture} />
          <BrandText content={`${label} ${moreInformation}`} style={name} />
          <View style={box}>
            <Text style={count}>{quantity}</Text>
          </View>
        </View>
      ))}
    </Step>
  )
}

const heading: TextStyle = { fontSize: 14, color: '#333', textAlign: 'center' }
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  paddingLeft: 8,
  borderLeftWidth: 4,
}
const picture = { width: 48, height: 48 }
const name: TextStyle = { flex: 1, fontSize: 14, lineHeight: 19, color: '#333' }
const box: ViewStyle = {
  width: 36,
  height: 36,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: '#dedede',
  borderRadius: 4,
}
const count: TextStyle = { fontSize: 15, color: '#333' }
