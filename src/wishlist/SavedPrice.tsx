import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import type { WishlistItem } from './WishlistItem'

/** The price of a saved product, or that it is sold out. */
export function SavedPrice({ item: { stock, price, priceHeadline, prime } }: { item: WishlistItem }) {
  if (stock !== 'true') {
    return (
      <View style={soldOut}>
        <Text style={soldOutText}>PRODUTO INDISPONÍVEL</Text>
      </View>
    )
  }
  const isFormer = priceHeadline?.type === 'PRICE_FROM'
  return (
    <>
      <Text style={[headline, isFormer && { textDecorationLine: 'line-through' }]}>
        {priceHeadline?.title}
      </Text>
      <View style={line}>
        <Text style={priceText}>{price}</Text>
        {(prime?.rpPrime || prime?.xpPrime) && assets.seloPrimeCell && (
          <Image source={assets.seloPrimeCell} resizeMode="contain" style={{ width: 60, height: 18 }} />
        )}
      </View>
    </>
  )
}

const soldOut: ViewStyle = { marginTop: 8, padding: 6, borderWidth: 1, borderColor: '#999' }
const soldOutText: TextStyle = {
  fontSize: 12,
  lineHeight: 15,
  fontWeight: 'bold',
  textAlign: 'center',
  color: '#666',
}
const headline: TextStyle = { height: 17, fontSize: 14, lineHeight: 17, color: '#666' }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 }
const priceText: TextStyle = { fontSize: 17, lineHeight: 21, fontWeight: '500', color: '#333' }
