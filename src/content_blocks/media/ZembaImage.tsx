/*
 * Draws the picture of a publication's component inside a white frame and opens its link when
 * pressed. Without an address nothing is drawn, and without a link the frame has no press handler.
 */
import { Image, type ImageStyle, type ViewStyle } from 'react-native'
import { textsOf, type BlockProps } from '../../content_engine'
import { getImageURL } from '../../core/formats'
import { useOpener } from '../../core/links'
import { screenWidth } from '../../platform/screenSize'
import { LinkArea } from '../parts/LinkArea'

/** A published picture, whole in a white box; one with a link leads there. */
export function ZembaImage({ publicationData, width = screenWidth(), configs }: BlockProps) {
  const open = useOpener(configs)
  const item = publicationData?.component
  const address = getImageURL(item)
  if (!address) return null
  // The title stands in as the accessibility label where alternateText is undefined.
  const { linkUrl: link, title, alternateText = title } = textsOf(item)
  // The height follows from the width alone: 373 gives 100. "contain" then fits the picture inside
  // without cutting it.
  return (
    <LinkArea onPress={link ? () => open({ link }) : undefined} style={[frame, { height: width / 3.73 }]}>
      <Image
        source={{ uri: address }}
        resizeMode="contain"
        accessibilityLabel={alternateText?.trim()}
        style={whole}
      />
    </LinkArea>
  )
}

const frame: ViewStyle = { margin: 2, marginTop: 5, borderRadius: 6, backgroundColor: 'white' }
const whole: ImageStyle = { flex: 1, margin: 5 }
