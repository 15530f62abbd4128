/*
 * Shows the headline, price, seal and instalments of a product, or just a sold-out notice in their
 * place. The texts come ready to show, so nothing is formatted or calculated here.
 */
import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { screenWidth } from '../../../platform/screenSize'

export type RowPrice = {
  price?: string
  /** The line above the price: what it was before, or how it is paid. */
  priceHeadline?: { title?: string; type?: string }
  installment?: string
  /**
   * Either flag brings the same seal; with both it still shows once.
   */
  prime?: { rpPrime?: boolean; xpPrime?: boolean }
}

/** What the product of a row costs, or that there is none left. */
export function ProductRowPrice({
  isInStock,
  price,
  priceHeadline,
  installment,
  prime,
}: ProductRowPriceProps) {
  // At 320 wide the price has size 16 and the seal is 50 wide; from 350 on they are 17 and 60.
  const isNarrow = screenWidth() < 350
  if (!isInStock) return <Text style={soldOut}>PRODUTO INDISPONÍVEL</Text>
  // A headline equal to the price is blanked, so that the same amount doesn't stand there twice.
  // Only the type `PRICE_FROM` is struck out.
  const { title, type } = priceHeadline ?? {}
  return (
    <>
      <Text style={[small, type === 'PRICE_FROM' && { textDecorationLine: 'line-through' }]}>
        {title === price ? '' : title}
      </Text>
      <View style={line}>
        <Text style={{ fontSize: isNarrow ? 16 : 17, fontWeight: '500', color: 'black' }}>{price}</Text>
        {(prime?.rpPrime || prime?.xpPrime) && assets.seloPrimeCell && (
          <Image
            source={assets.seloPrimeCell}
            resizeMode="contain"
            style={{ width: isNarrow ? 50 : 60, height: 18 }}
          />
        )}
      </View>
      {!!installment && <Text style={{ fontSize: 14, color: '#333' }}>{installment}</Text>}
    </>
  )
}
type ProductRowPriceProps = RowPrice & { isInStock: boolean }

/**
 * The least height keeps the headline's place when it is blank.
 */
const small: TextStyle = { fontSize: 12, minHeight: 16, color: '#666' }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 }
const soldOut: TextStyle = {
  marginTop: 8,
  padding: 8,
  borderWidth: 1,
  borderColor: '#ccc',
  fontSize: 12,
  fontWeight: 'bold',
  textAlign: 'center',
  color: '#666',
}
