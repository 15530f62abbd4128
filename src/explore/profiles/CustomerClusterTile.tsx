import { Image, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { exploreColors } from '../exploreColors'
import { pictureOf } from './profilePictures'
import { ProfileTile, useTileSide, type ProfileChoiceProps } from './ProfileTile'

/** A profile of the swipe game. One that the app has no picture of shows its name. */
export function CustomerClusterTile({ name, isSaved, onPress }: ProfileChoiceProps) {
  const side = useTileSide()
  const picture = pictureOf(name, isSaved)
  const [ground, ink] = isSaved ? [exploreColors.blue, 'white'] : ['white', '#333']
  return (
    <ProfileTile
      name={name}
      isSaved={isSaved}
      onPress={onPress}
      style={[centred, { backgroundColor: ground }]}
    >
      {picture ? (
        <Image source={picture} style={{ width: side, height: side }} />
      ) : (
        <ScalableText style={[word, { color: ink }]}>{name}</ScalableText>
      )}
    </ProfileTile>
  )
}

const centred: ViewStyle = { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' }
const word: TextStyle = { paddingHorizontal: 8, fontSize: 16, fontWeight: 'bold', textAlign: 'center' }
