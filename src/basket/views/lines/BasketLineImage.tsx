/*
 * Keeps a box of 70 by 70 even without an image, so that the text beside it starts at the same
 * place on each line.
 */
import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'

/** The product's picture, faded where it is sold out. */
export const BasketLineImage = ({ image, soldOut }: { image?: string; soldOut?: boolean }) => (
  <View style={[box, soldOut && faded]}>
    {image ? <Image source={{ uri: image }} resizeMode="contain" style={picture} /> : null}
  </View>
)

const box: ViewStyle = { width: 70, height: 70 }
const faded: ViewStyle = { opacity: 0.4 }
const picture: ImageStyle = { width: '100%', height: '100%' }
