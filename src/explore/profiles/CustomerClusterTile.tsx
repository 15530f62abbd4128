import { Image, useWindowDimensions, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { Touchable } from '../../design_kit'
import { raised } from '../../platform/raised'
import { exploreColors } from '../exploreColors'
import type { CustomerCluster } from '../store/records'
import { pictureOf } from './profilePictures'

/** A profile of the swipe game, to be chosen by a tap. One that the app has no picture of shows its name. */
export function CustomerClusterTile({ name, isSaved, onPress }: CustomerClusterTileProps) {
  const side = useTileSide()
  const picture = pictureOf(name, isSaved)
  const [ground, ink] = isSaved ? [exploreColors.blue, 'white'] : ['white', '#333']
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={name}
      accessibilityState={{ selected: isSaved }}
      style={[tile, { width: side, height: side, backgroundColor: ground }]}
    >
      {picture ? (
        <Image source={picture} style={{ width: side, height: side }} />
      ) : (
        <ScalableText style={[word, { color: ink }]}>{name}</ScalableText>
      )}
    </Touchable>
  )
}
type CustomerClusterTileProps = Pick<CustomerCluster, 'name' | 'isSaved'> & { onPress: () => void }

/** Two tiles fill a row. */
export const useTileSide = () => useWindowDimensions().width / 2 - 22.5

/** Takes the place of a tile at the end of an odd row. */
export function NoTile() {
  const side = useTileSide()
  return <View style={{ width: side, height: side, margin: 7.5 }} />
}

const tile: ViewStyle = {
  margin: 7.5,
  borderRadius: 3,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
  ...raised(2),
}
const word: TextStyle = { paddingHorizontal: 8, fontSize: 16, fontWeight: 'bold', textAlign: 'center' }
