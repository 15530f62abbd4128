/*
 * Draws the face of one card in the deck: a picture, a row with name and price, and a band that
 * says how many people liked the product. Everything comes from the props, and the deck decides
 * the card's place. The text parts have fixed heights, so the picture takes the room that is left.
 */
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { raised } from '../../platform/raised'
import { exploreColors } from '../exploreColors'
import type { CardFaceProps } from '../swipe_game/TinderCardFace'

/** A bargain of the day on its card. Only the top two cards have content, since only the edges of the others show. */
export function FindFace({ product, cardOrder }: CardFaceProps) {
  const { name, image, price, numReviews } = product
  // A missing count and 0 both become "0", which leaves the band empty. A count of 1 gives "1
  // pessoa gostou", and 2 gives "2 pessoas gostaram".
  const likes = String(numReviews || 0)
  // The order starts at 0 for the top card, so 0 and 1 go on, and from 2 on the bare card saves
  // loading an image.
  if (cardOrder > 1) return <View style={face} />
  return (
    <View style={face}>
      <Image source={{ uri: image }} resizeMode="contain" accessibilityLabel={name} style={picture} />
      <View style={row}>
        <ScalableText numberOfLines={2} style={words}>
          {name}
        </ScalableText>
        <ScalableText numberOfLines={1} adjustsFontSizeToFit style={amount}>
          {price}
        </ScalableText>
      </View>
      <View style={band}>
        {likes !== '0' && (
          <>
            <Image source={globalThis.assets.curtirCinza} style={{ width: 20, height: 20, marginRight: 6 }} />
            <ScalableText numberOfLines={1} style={grey}>
              <ScalableText style={[grey, { fontWeight: 'bold' }]}>{likes}</ScalableText>{' '}
              {likes === '1' ? 'pessoa gostou' : 'pessoas gostaram'} deste produto
            </ScalableText>
          </>
        )}
      </View>
    </View>
  )
}

const face: ViewStyle = {
  flex: 1,
  borderWidth: 1,
  borderColor: 'rgba(0,0,0,0.1)',
  borderRadius: 5,
  backgroundColor: 'white',
  ...raised(3),
}
const picture: ImageStyle = { flex: 1, margin: 10 }
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  height: 48,
  paddingHorizontal: 10,
}
const words: TextStyle = { flex: 1, fontSize: 15, color: '#333333' }
/**
 * A long price shrinks its font to stay on one line within 55% of the row, so the name keeps some
 * width.
 */
const amount: TextStyle = { maxWidth: '55%', fontSize: 22, fontWeight: 'bold', color: '#333333' }
/**
 * The band keeps its height without likes too, so pictures are equally high on all cards.
 */
const band: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 32,
  paddingHorizontal: 10,
  backgroundColor: exploreColors.ground,
}
const grey: TextStyle = { fontSize: 14, color: '#999999' }
