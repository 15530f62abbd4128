import { View, type ViewStyle } from 'react-native'
import { useOpener } from '../../core/links'
import { Image, Touchable } from '../../design_kit'
import { bugsNag } from '../session/notes'
import type { OrderPictureRecord } from './OrderEntry'

/** The picture of a delivery's product. A tap opens the product, if it has a link. */
export function OrderPicture({ picture, product }: { picture?: OrderPictureRecord; product?: string }) {
  const link = picture?.resource?.href
  const openOnce = useOpener()
  if (!picture?.href) return <View style={frame} />
  const image = <Image src={picture.href} style={inside} />
  if (!link) return <View style={frame}>{image}</View>
  function open(page: string) {
    bugsNag('OrderCard', { type: 'navigation', function: 'OnImagePress', url: page })
    openOnce({ deeplink: page })
  }
  return (
    <Touchable aria-label="ver produto" accessibilityHint={product} onPress={() => open(link)} style={frame}>
      {image}
    </Touchable>
  )
}

const frame: ViewStyle = {
  width: 76,
  height: 76,
  padding: 4,
  borderWidth: 1,
  borderColor: '#e5e5e5',
  borderRadius: 4,
  backgroundColor: '#fff',
}
const inside = { width: 66, height: 66 }
