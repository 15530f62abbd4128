import { Image, ImageBackground, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { color, Touchable } from '../../../design_kit'

/** A video of a carousel: its picture under a play mark, and what it is about. */
export function VideoCarouselItem({ item, onPress }: VideoCarouselItemProps) {
  const { thumbnail, description } = item ?? {}
  return (
    <Touchable onPress={onPress} style={[card, { backgroundColor: color.grey.lighter[BrandManager.brand] }]}>
      <ImageBackground source={thumbnail ? { uri: thumbnail } : undefined} resizeMode="cover" style={picture}>
        <Image source={assets.icoPlayOrange} style={{ width: 45, height: 45 }} />
      </ImageBackground>
      <View style={{ flex: 1, margin: 10 }}>
        <Text numberOfLines={3} style={[text, { fontSize: BrandManager.font.size.md }]}>
          {description}
        </Text>
      </View>
    </Touchable>
  )
}
type VideoCarouselItemProps = {
  item?: { thumbnail?: string; description?: string }
  onPress?: () => void
}

const card: ViewStyle = { width: 170, height: 178, borderRadius: 10, overflow: 'hidden' }
const picture: ViewStyle = { height: 107, alignItems: 'center', justifyContent: 'center' }
const text: TextStyle = { color: '#4A4A4A' }
