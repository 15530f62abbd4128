/*
 * Draws one ranked product from its props and keeps a single piece of state, whether the
 * description is unfolded. A press on the picture goes out through openProduct, while a press on
 * "ler mais" stays inside and lifts the limit of two lines.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Text as BrandText } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Image, Text, Title, Touchable } from '../../../design_kit'

/** A ranked product: picture, place, name, and a description that unfolds. */
export function Top10ProductTab(props: Top10ProductTabProps) {
  const { imageProductUrl, productName, productDescription, index, openProduct } = props
  // Goes one way: nothing here sets it back to false, so an unfolded description stays open, and
  // "ler mais" stays away, until the component is mounted anew.
  const [unfolded, setUnfolded] = useState(false)
  return (
    <View style={{ padding: 20 }}>
      <Touchable onPress={openProduct}>
        <Image src={imageProductUrl} imageLabel={productName} width={150} />
      </Touchable>
      <Title variant="primary" size="lg">
        {`${index + 1}.`}
      </Title>
      <Title size="sm">{productName}</Title>
      <Text size="xs" numberOfLines={unfolded ? undefined : 2}>
        {productDescription}
      </Text>
      {!unfolded && (
        <BrandText
          onPress={() => setUnfolded(true)}
          style={{
            marginTop: 5,
            fontSize: BrandManager.font.size.sm,
            fontWeight: 'bold',
            color: BrandManager.colors.primary,
          }}
        >
          ler mais
        </BrandText>
      )}
    </View>
  )
}
type Top10ProductTabProps = {
  imageProductUrl?: string
  productName?: string
  productDescription?: string
  /**
   * Counts from zero; the title adds one, so index 0 is shown as "1.".
   */
  index: number
  openProduct: () => void
}
