import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'

/** A show of the television programme: its picture, its host, and when it is on. */
export function TvShow({ item, onPress }: TvShowProps) {
  const { day, time, mainImage, hostImage } = item ?? {}
  if (!day || !time || !mainImage || !hostImage) return null
  const side = screenWidth() / 2.5
  return (
    <Touchable onPress={onPress} style={[card, { width: side, height: side }]}>
      <Image source={{ uri: mainImage }} resizeMode="cover" style={{ width: side, height: side - band }} />
      <View style={when}>
        <Text numberOfLines={1} style={[ink, { fontWeight: 'bold' }]}>
          {day}
        </Text>
        <Text numberOfLines={1} style={[ink, { fontSize: BrandManager.font.size.xs }]}>
          {time}
        </Text>
      </View>
      <Image source={{ uri: hostImage }} style={host} />
    </Touchable>
  )
}
type TvShowProps = {
  item?: { day?: string; time?: string; mainImage?: string; hostImage?: string }
  onPress?: () => void
}

const band = 45
const card: ViewStyle = { borderRadius: 10, overflow: 'hidden' }
const when: ViewStyle = { height: band, justifyContent: 'center', paddingLeft: 70, backgroundColor: '#222' }
const ink: TextStyle = { color: 'white' }
const host: ImageStyle = {
  position: 'absolute',
  left: 5,
  bottom: 5,
  width: 55,
  height: 55,
  borderRadius: 27.5,
  borderWidth: 2,
  borderColor: 'white',
}
