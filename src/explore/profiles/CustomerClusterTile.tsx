import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { exploreColors } from '../exploreColors'
import { pictureOf } from './profilePictures'
import { ProfileTile, type ProfileChoiceProps } from './ProfileTile'

/** A profile of the swipe game: its name under its picture, or alone where the app has no picture of it. */
export function CustomerClusterTile({ name, isSaved, onPress }: ProfileChoiceProps) {
  const picture = pictureOf(name, isSaved)
  const [ground, ink] = isSaved ? [exploreColors.blue, 'white'] : ['white', '#333']
  return (
    <ProfileTile
      name={name}
      isSaved={isSaved}
      onPress={onPress}
      style={{ overflow: 'hidden', justifyContent: 'center', backgroundColor: ground }}
    >
      {picture && <Image source={picture} style={whole} />}
      <View style={picture ? band : undefined}>
        <ScalableText style={[word, { color: ink }]}>{name}</ScalableText>
      </View>
    </ProfileTile>
  )
}

const whole: ImageStyle = { position: 'absolute', width: '100%', height: '100%' }
const word: TextStyle = {
  paddingHorizontal: 8,
  fontSize: 16,
  lineHeight: 18,
  fontWeight: 'bold',
  textAlign: 'center',
}
/** The band at the tile's lower edge that the pictures leave free for the name. */
const band: ViewStyle = {
  position: 'absolute',
  top: '69%',
  bottom: '3%',
  width: '100%',
  justifyContent: 'center',
}
