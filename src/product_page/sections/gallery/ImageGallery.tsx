/*
 * Reads the product and the chosen variations, lets shownPictures pick the pictures for them and
 * lays these out in a horizontal scroller. An event stamp and, for hardcovers, a corner mark stand
 * outside the scroller, so they stay put while the pictures move.
 */
import { ScrollView, type ViewStyle } from 'react-native'
import { Svg, View } from '../../../design_kit'
import { getAlt } from '../../../offers'
import { useChoice, useProduct } from '../../store/productHooks'
import { EventStamp } from './EventStamp'
import { GalleryPicture } from './GalleryPicture'
import { pictureOnPage, shownPictures } from './shownPictures'

/** The product's pictures, in a row to swipe through; they follow the chosen colour, size or flavour. */
export function ImageGallery({ productId }: { productId: string }) {
  const product = useProduct(productId)
  const { selectedVars } = useChoice(productId)
  if (!product) return null
  // May be empty, in which case an icon with its own label takes the row's place. Each picture is
  // keyed by its address, so a new choice mounts new pictures; one without an address falls back
  // to its index.
  const pictures = shownPictures(product, selectedVars)
  return (
    <View style={frame}>
      <EventStamp productId={productId} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={row}>
        {pictures.map((picture, place) => (
          <GalleryPicture
            key={pictureOnPage(picture) ?? place}
            src={pictureOnPage(picture)}
            label={getAlt(product.name, place)}
          />
        ))}
        {!pictures.length && (
          <View accessible accessibilityLabel="Imagem do produto não encontrada">
            <Svg image="icon-image-unavailable" width={200} height={200} fill="#999" />
          </View>
        )}
      </ScrollView>
      {product.hardcover && (
        <View accessible accessibilityLabel="Capa dura" style={corner}>
          <Svg image="books-hardcover" width={70} height={70} />
        </View>
      )}
    </View>
  )
}

const frame: ViewStyle = { paddingVertical: 10 }
/**
 * Growing to the full width lets a few pictures stand centred; a longer row simply becomes wider
 * and scrolls.
 */
const row: ViewStyle = { flexGrow: 1, justifyContent: 'center', gap: 10 }
const corner: ViewStyle = { position: 'absolute', bottom: 0, left: 0 }
