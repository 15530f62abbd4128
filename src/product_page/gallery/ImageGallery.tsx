import { useState } from 'react'
import { ScrollView, type ViewStyle } from 'react-native'
import { Svg, Touchable, View } from '../../design_kit'
import { getAlt } from '../../offers'
import { useProduct } from '../store/productHooks'
import { EventStamp } from './EventStamp'
import { GalleryPicture } from './GalleryPicture'
import { MissingPicture } from './MissingPicture'
import { PicturesDialog } from './PicturesDialog'
import { pictureOnPage, pictureToZoom } from './shownPictures'
import { useShownPictures } from './useShownPictures'

/** The product's pictures in a row to swipe through. They match the chosen colour, size or flavour. */
export function ImageGallery({ productId }: { productId: string }) {
  const product = useProduct(productId)
  const pictures = useShownPictures(productId)
  const [index, setIndex] = useState(0)
  const [isZoomed, setZoomed] = useState(false)
  function zoom(place: number) {
    setIndex(place)
    setZoomed(true)
  }
  return (
    <View style={frame}>
      <PicturesDialog
        pictures={pictures.map((picture) => pictureToZoom(picture) ?? '')}
        index={index}
        visible={isZoomed}
        onIndexChange={setIndex}
        onHide={() => setZoomed(false)}
      />
      <EventStamp productId={productId} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
        {pictures.map((picture, place) => (
          <Touchable
            key={`${place} ${pictureOnPage(picture)}`}
            accessibilityLabel={getAlt(product?.name ?? '', place)}
            onPress={() => zoom(place)}
          >
            <GalleryPicture src={pictureOnPage(picture)} />
          </Touchable>
        ))}
        {!pictures.length && <MissingPicture />}
      </ScrollView>
      {product?.hardcover && (
        <View accessible accessibilityLabel="Capa dura" style={corner}>
          <Svg image="books-hardcover" width={70} height={70} />
        </View>
      )}
    </View>
  )
}

const frame: ViewStyle = { paddingVertical: 10 }
const row: ViewStyle = { flexGrow: 1, justifyContent: 'center', gap: 10 }
const corner: ViewStyle = { position: 'absolute', bottom: 0, left: 0, pointerEvents: 'none' }
