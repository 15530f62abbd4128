/*
 * Shows the seller that fetchProduct has stored with the product; it sends no request of its own.
 * The logo, name and score stay in place while the policy texts scroll beneath them.
 */
import { Image, ScrollView, View } from 'react-native'
import { ScalableText } from '../../brand_views'
import { RatingStars } from '../../content_blocks'
import { line, row } from './cells'
import { useDetail } from './useDetail'

/** The seller, with its delivery and return policies. */
export function SellerInfoScreen() {
  const { seller } = useDetail()
  // The seller arrives after the product and may fail to load, so a blank view stands in until
  // there is one.
  if (!seller) return <View />
  const score = seller.rating?.score
  const sections = [
    ['Sobre a loja', seller.aboutStore],
    ['Entrega', seller.deliveryPolicy],
    ['Devolução', seller.returnPolicy],
  ]
  // A missing text becomes an empty one under its heading. Line breaks can arrive as a backslash
  // followed by the letter n; replaceAll turns those two characters into a real break.
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <View style={[row, line, { height: 110 }]}>
        <Image source={{ uri: seller.logo }} resizeMode="contain" style={{ width: 80, height: 80 }} />
        <View style={{ maxWidth: '60%', marginLeft: 15, gap: 4 }}>
          <ScalableText numberOfLines={2} style={{ fontSize: 18, fontWeight: 'bold' }}>
            {seller.name}
          </ScalableText>
          <RatingStars rating={score} />
          <ScalableText>{score} de 5 estrelas</ScalableText>
        </View>
      </View>
      <ScrollView contentContainerStyle={{ padding: 15, paddingBottom: 40 }}>
        {sections.map(([heading, text = '']) => (
          <View key={heading} style={{ marginBottom: 24, gap: 12 }}>
            <ScalableText style={{ fontSize: 18, color: 'black' }}>{heading}</ScalableText>
            <ScalableText style={{ color: '#666' }}>{text.replaceAll('\\n', '\n')}</ScalableText>
          </View>
        ))}
      </ScrollView>
    </View>
  )
}
