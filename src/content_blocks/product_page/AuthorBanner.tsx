/*
 * Draws a heading above an author's picture and text, which stand side by side. Either of the two
 * may be missing.
 */
import type { ViewStyle } from 'react-native'
import { Image, Text, Title, View } from '../../design_kit'

/** Who wrote a book, as editors tell it. */
export function AuthorBanner({ productImage, bannerDescription }: AuthorBannerProps) {
  // Without this, the fixed heading would stand alone over an empty row.
  if (!productImage && !bannerDescription) return null
  return (
    <View style={parts}>
      <Title size="sm" spacing={null}>
        O autor
      </Title>
      <View inline style={row}>
        {productImage && <Image src={productImage} width={100} height={100} />}
        <Text style={{ flex: 1 }}>{bannerDescription}</Text>
      </View>
    </View>
  )
}
type AuthorBannerProps = { productImage?: string; bannerDescription?: string }

const parts: ViewStyle = { gap: 10, paddingBottom: 15 }
const row: ViewStyle = { alignItems: 'center', gap: 12 }
