/*
 * Shows the picture, title and price of the product in a card of its own, read straight from the
 * record in the store.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Image, Separator } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import { useAfterSales } from '../useAfterSales'
import { FormCard } from './FormCard'
import { Step } from './Step'

/** The product that the request is about. */
export function OrderItemCard() {
  // Before a record arrives `useAfterSales` gives an empty object, so these fields are undefined
  // rather than the read failing.
  const { productImage, productTitle, productPrice } = useAfterSales().record
  return (
    <FormCard>
      <Step title="Produto">
        <View style={row}>
          <Image src={productImage} style={picture} />
          <View style={column}>
            <BrandText content={productTitle} style={text} />
            <View>
              <Separator />
              <BrandText content={productPrice} fontType="bold" style={price} />
            </View>
          </View>
        </View>
      </Step>
    </FormCard>
  )
}

const row: ViewStyle = { flexDirection: 'row', gap: 16 }
const picture = { width: 96, height: 96 }
/**
 * The column stretches to the height of the picture, which keeps the title at the top and the
 * price at the bottom.
 */
const column: ViewStyle = { flex: 1, justifyContent: 'space-between' }
const text: TextStyle = { fontSize: 14, lineHeight: 19, color: '#333' }
const price: TextStyle = { fontSize: 18, color: '#333' }
