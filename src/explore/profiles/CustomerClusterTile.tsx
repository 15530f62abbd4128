import { Image, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { Touchable } from '../../design_kit'
import { raised } from '../../platform/raised'
import type { CustomerCluster } from '../store/records'
import { pictureOf } from './profilePictures'

/** A profile of the swipe game, to be chosen by a tap. */
export function CustomerClusterTile({ name, isSaved, onPress }: CustomerClusterTileProps) {
  const side = useTileSide()
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={name}
      accessibilityState={{ selected: isSaved }}
      style={[tile, { width: side, height: side }]}
    >
      <Image source={pictureOf(name, isSaved)} style={{ width: side, height: side }} />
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
  backgroundColor: 'white',
  ...raised(2),
}
