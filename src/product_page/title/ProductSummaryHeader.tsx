/*
 * Lays out the product's picture beside its name and code, using the first of the pictures shown
 * for it.
 */
import type { ViewStyle } from 'react-native'
import { Image, Text, View } from '../../design_kit'
import { getImage } from '../../offers'
import type { ProductRecord } from '../product/formatProduct'
import { useShownPictures } from '../gallery/useShownPictures'

/** Picture, name and code of the product that a list or a form is about. */
export function ProductSummaryHeader({ product }: ProductSummaryHeaderProps) {
  const { id, name } = product
  const picture = getImage('big', useShownPictures(id)[0])
  return (
    <View inline style={row}>
      <View style={frame}>{picture && <Image src={picture} imageLabel="Imagem do Produto" />}</View>
      <View style={texts}>
        <Text color="dark">{name}</Text>
        <Text size="xxs">(Cód. {id})</Text>
      </View>
    </View>
  )
}
type ProductSummaryHeaderProps = { product: Pick<ProductRecord, 'id' | 'name'> }

const row: ViewStyle = { alignItems: 'flex-start', gap: 10 }
/**
 * The frame is rendered even without a picture, so the texts start at the same place either way.
 */
const frame: ViewStyle = { width: '25%' }
/**
 * `flex` limits the texts to the remaining width, so a long name wraps inside the row.
 */
const texts: ViewStyle = { flex: 1, gap: 2 }
