/*
 * Shows a picture that opens the phone's share sheet when pressed. The message joins the published
 * text and link, and the box takes its height from the picture's stored measures or from a fixed
 * proportion. Without a picture address nothing is drawn.
 */
import { Image, type ImageStyle } from 'react-native'
import { textsOf, type BlockProps, type PublishedItem } from '../../content_engine'
import { orElse } from '../../core/failures'
import { getImageURL, getSelectedImageURL } from '../../core/formats'

import { screenWidth } from '../../platform/screenSize'
import { shareText } from '../../platform/share'
import { LinkArea } from '../parts/LinkArea'

/** A picture that customers pass on, with a message and a link. */
export function ImageShare({ componentData, width }: BlockProps) {
  const address = getImageURL(componentData)
  if (!componentData || !address) return null
  const { backgroundColor, imageOptions, shareMessage, shareLink, title } = textsOf(componentData)
  // Empty parts are dropped before joining, so a link without a text doesn't start with a line
  // break. If both are missing the message is empty, and the picture can't be pressed.
  const message = [shareMessage, shareLink].filter(Boolean).join('\n')
  const share = () =>
    orElse('ImageShare error: ', undefined, () => shareText(message, { title: 'Compartilhar' }))
  return (
    <LinkArea
      accessibilityLabel={title?.trim() || 'Compartilhar'}
      onPress={message ? share : undefined}
      style={{ width: width ?? '100%', height: heightOf(componentData, width), backgroundColor }}
    >
      <Image
        source={{ uri: address }}
        resizeMode="contain"
        style={[whole, { borderRadius: imageOptions === 'borda arredondada' ? 6 : 0 }]}
      />
    </LinkArea>
  )
}

type Measures = Record<string, { width?: number; height?: number } | undefined> | null

/** In a cell the picture keeps its own proportions, where editors' tools have measured it. */
function heightOf(item: PublishedItem, width?: number) {
  // The measures are looked up by the address of the selected picture. One of 800 by 400 in a cell
  // 160 wide becomes 160 * 400 / 800 = 80 high. Without a width or measures, a screen 373 wide
  // gives 100.
  const size = (item.meta as Measures)?.[getSelectedImageURL(item) ?? '']
  if (width && size?.height && size.width) return (width * size.height) / size.width
  return screenWidth() / 3.73
}

const whole: ImageStyle = { width: '100%', height: '100%' }
