/*
 * Lays out a product as a pressable row, with its pictures on the left and its stamps, name and
 * offer on the right. The row keeps onPress and style for itself and hands the remaining fields
 * down, spread to its own parts and as one product to the shared ones. Brand and fonts are read
 * from BrandManager during the render, so they are not among the props that memo compares.
 */
import { memo } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { Svg, Touchable } from '../../../design_kit'
import { osName } from '../../../platform/os'
import { BadgePicture } from '../../parts/BadgePicture'
import { BrandSlot } from '../../parts/BrandSlot'
import { DiscountFlag } from '../../parts/DiscountFlag'
import { PriceBlock } from '../../parts/PriceBlock'
import { LoadingPicture } from '../../parts/LoadingPicture'
import { RatingLine } from '../../parts/RatingLine'
import { DeliveryStamp } from './DeliveryStamp'
import { showsHardCovers } from './showsHardCovers'
import { StampLine } from './StampLine'

/** A product as a row of a listing. */
export const ProductListCell = memo(function ProductListCell(props: ProductListCellProps) {
  // The rest object is new at each render, so parts that receive it as product see a new reference
  // whenever the row renders.
  const { onPress, style, ...product } = props
  return (
    <Touchable onPress={onPress} style={style}>
      <View style={[row, osName === 'ios' && { marginHorizontal: 8 }]}>
        <Pictures {...product} />
        <View style={column}>
          {hasStamps[BrandManager.brand] && <StampLine product={product} />}
          <BrandSlot name="FirstLine" product={product} style={{ marginTop: 10 }} />
          <Text numberOfLines={2} style={[nameText, { fontSize: BrandManager.font.size.sm }]}>
            {product.name}
          </Text>
          <Offer {...product} />
        </View>
      </View>
    </Touchable>
  )
})
/**
 * The product's fields are props of the row itself, which lets memo compare them one by one. A
 * caller that creates onPress or style anew at each of its renders makes the row render each time
 * too.
 */
type ProductListCellProps = ProductCellRecord & {
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

function Pictures({ image, badgeImage, discountBadgeText, isHardCover }: ProductCellRecord) {
  // The switch is asked before the product, so the first row drawn fixes the cached answer,
  // whether or not its product has a hard cover.
  const hardCover = showsHardCovers() && isHardCover
  // The gap to the column is a margin, which lies outside the box that the absolute flag and book
  // mark are placed in. As padding it would let the flag slide into the gap.
  return (
    <View style={{ marginRight: 16 }}>
      <LoadingPicture image={image} width={122} height={127} />
      <BadgePicture badgeImage={badgeImage} />
      <DiscountFlag discountBadgeText={discountBadgeText} style={flag} />
      {hardCover && (
        <View style={lowerLeft}>
          <Svg image="books-hardcover" width={60} height={60} />
        </View>
      )}
    </View>
  )
}

function Offer(product: ProductCellRecord) {
  const { size } = BrandManager.font
  // The installments hang on their own field and not on the stock, so they stay when the product
  // is sold out.
  const { sku, installment, stamps } = product
  // Aligned to the start so that the box of the delivery stamp is as wide as its content; by
  // default it would stretch across the column.
  return (
    <View style={{ alignItems: 'flex-start' }}>
      {sku?.diff && (
        <Text numberOfLines={1} style={[variation, { fontSize: size.sm }]}>
          {sku.diff}
        </Text>
      )}
      <RatingLine product={product} />
      <PriceBlock product={product} />
      {installment && <Text style={[installmentText, { fontSize: size.xs }]}>{installment}</Text>}
      {stamps?.freeshipping && (
        <Text style={[freight, { fontSize: size.xs }]}>
          frete <Text style={{ fontSize: size.xxs, fontWeight: 'bold' }}>grátis</Text>
        </Text>
      )}
      <DeliveryStamp product={product} />
    </View>
  )
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  padding: 16,
  borderBottomWidth: 1,
  borderBottomColor: '#EBEEF0',
  backgroundColor: 'white',
}
/**
 * Takes the width that the pictures leave, which makes a long name wrap and end after two lines
 * instead of running out of the row.
 */
const column: ViewStyle = { flex: 1, justifyContent: 'center' }
const flag: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  width: 46,
  height: 18,
  padding: 0,
  borderRadius: 4,
  justifyContent: 'center',
  backgroundColor: '#66CE02',
}
const lowerLeft: ViewStyle = { position: 'absolute', bottom: 0, left: 0 }
const nameText: TextStyle = { lineHeight: 18, textAlign: 'left', color: '#666666' }
const variation: TextStyle = { fontWeight: '500', marginVertical: 4, marginRight: 10 }
const installmentText: TextStyle = { lineHeight: 12, color: 'black' }
const freight: TextStyle = { lineHeight: 21, color: '#66CE02' }
/**
 * Being a Record over BrandKey, the table has to answer for a newly added brand before the code
 * compiles.
 */
const hasStamps: Record<BrandKey, boolean> = { ovra: true, teka: true, pilo: true, vrun: false }
