import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Image } from '../../design_kit'
import { BrandText } from '../text/BrandText'

type Pictures = { href?: string }[]

/** The content of the delivery. */
export const TrackingHeader = ({ description, images }: { description?: string; images: Pictures }) => (
  <View style={header}>
    <BrandText content={description} fontType="bold" style={text} />
    <ProductThumbnails images={images} />
  </View>
)

/** The first three products. The third one also shows how many more there are. */
function ProductThumbnails({ images }: { images: Pictures }) {
  if (!images.length) return null
  const hidden = images.length - 3
  return (
    <View style={row}>
      {images.slice(0, 3).map(({ href }, place) => (
        <View key={place} style={box}>
          <Image src={href} style={picture} />
          {place === 2 && hidden > 0 && (
            <View style={veil}>
              <Text style={count}>+{hidden}</Text>
            </View>
          )}
        </View>
      ))}
    </View>
  )
}

const header: ViewStyle = { padding: 16, gap: 16 }
const text: TextStyle = { fontSize: 14, lineHeight: 19, color: '#505050', textAlign: 'center' }
const row: ViewStyle = { flexDirection: 'row', justifyContent: 'center', gap: 8 }
const box: ViewStyle = {
  width: 80,
  height: 80,
  borderWidth: 4,
  borderColor: '#F4F4F4',
  borderRadius: 8,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
}
const picture = { width: 60, height: 60 }
const veil: ViewStyle = {
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(0,0,0,0.6)',
}
const count: TextStyle = { fontSize: 24, color: '#fff' }
