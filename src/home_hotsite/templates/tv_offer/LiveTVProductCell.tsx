/*
 * Draws one product card with two separate ways to press it: the row opens the product's page, and
 * the button below sells the product. Both take their campaign marks from the same settings, the
 * row through the link and the button through the shell. The card is tagged as on air when its id
 * equals that of the live product, so the two need not be the same object. Price, information and
 * instalments go blank when the product is out of stock.
 */
import { useState } from 'react'
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../../brand_views'
import { RatingStars } from '../../../content_blocks'
import type { TvProduct } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { formatMoney, getImageURL } from '../../../core/formats'
import { useOpener } from '../../../core/links'
import { gate } from '../../../core/timing'
import { Touchable } from '../../../design_kit'
import { screenHeight } from '../../../platform/screenSize'
import { liveTvMarks, type LiveTvSettings } from './liveTvMarks'
import { sellLiveProduct } from './sellLiveProduct'

/** A product of the television programme, with its price and the way into the cart. */
export function LiveTVProductCell({ product, liveProd, configs }: LiveTVProductCellProps) {
  const openTarget = useOpener(configs)
  // One gate is kept for the life of the card. Created on each render, it would forget the earlier
  // press, and a quick second press could add the product twice.
  const [mayBuy] = useState(() => gate())
  // This return must stay below the hooks, since React needs them to run in the same order on
  // every render, with or without a product.
  if (!product) return null
  // A product counts as in stock unless it says otherwise, because the default applies only where
  // the field is undefined.
  const { id, skuId, name, image, ratingAverage, price, inStock = true } = product
  const { colors, font } = BrandManager
  const picture = getImageURL(image)

  // Without an id there is no page to open, so a press does nothing.
  const open = () => id && openTarget({ product: id, parameters: liveTvMarks(configs).link })
  /** Without a variation there is nothing to sell yet: the product's page lets the customer choose one. */
  const buy = () => (id && skuId ? mayBuy() && sellLiveProduct(product, configs) : open())
  // A single space stands in for text that is missing or withheld, so the line still takes up its
  // height and cards side by side stay aligned.
  const inStockOnly = (text?: string) => (inStock && text) || ' '
  return (
    <View style={card}>
      <Touchable onPress={open} style={row}>
        <View style={{ alignItems: 'center', gap: 8 }}>
          {picture ? <Image source={{ uri: picture }} style={square} /> : <View style={square} />}
          <RatingStars rating={ratingAverage} size={16} />
        </View>
        <View style={{ flex: 1 }}>
          <View style={heading}>
            <ScalableText style={grey()}>{id && `cód: ${id}`}</ScalableText>
            {liveProd && liveProd.id === id && (
              <View style={[tag, { backgroundColor: colors.secondary }]}>
                <ScalableText
                  style={[tagText, { fontSize: font.size.xs, color: tagColours[BrandManager.brand] }]}
                >
                  NO AR
                </ScalableText>
              </View>
            )}
          </View>
          <ScalableText numberOfLines={2} style={{ fontSize: sized(20), color: 'black' }}>
            {name}
          </ScalableText>
          <ScalableText style={grey()}>
            {inStockOnly(product.productInfo?.replace('No boleto por:', 'No boleto:'))}
          </ScalableText>
          <ScalableText style={{ fontSize: sized(20), fontWeight: 'bold', color: colors.primary }}>
            {inStockOnly(price ? `R$ ${formatMoney(price)}` : undefined)}
          </ScalableText>
          <ScalableText style={grey()}>
            {inStockOnly(product.installment?.replace('sem juros', 's/juros'))}
          </ScalableText>
        </View>
      </Touchable>
      {price ? (
        <Touchable onPress={buy} style={[button, { backgroundColor: colors.primary }]}>
          <ScalableText style={buttonText()}>ADICIONAR AO CARRINHO</ScalableText>
        </Touchable>
      ) : (
        <View style={[button, { backgroundColor: '#ccc' }]}>
          <ScalableText style={buttonText()}>PRODUTO INDISPONÍVEL</ScalableText>
        </View>
      )}
    </View>
  )
}
type LiveTVProductCellProps = {
  product?: TvProduct
  /** The product on air. */
  liveProd?: TvProduct
  /**
   * Without settings no campaign marks are made: the link gets no extra parameters and the shell
   * is told nothing before the sale.
   */
  configs?: LiveTvSettings
}

/** Texts grow half as fast as the screen is high. */
const sized = (base: number) => base + (base * (screenHeight() / 680) - base) / 2

const card: ViewStyle = { margin: 6, borderRadius: 6, overflow: 'hidden', backgroundColor: '#ededed' }
const row: ViewStyle = { flexDirection: 'row', gap: 12, padding: 12 }
/**
 * The picture and the empty box shown in its place share this size, so the text beside them
 * doesn't move when a product has no picture.
 */
const square: ImageStyle & ViewStyle = { width: 95, height: 95, borderRadius: 6 }
const heading: ViewStyle = {
  minHeight: 24,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
}
const tag: ViewStyle = { borderRadius: 4, paddingHorizontal: 8 }
const tagText: TextStyle = { lineHeight: 20, fontWeight: 'bold' }
/**
 * A function, so that the screen's height is read when the card is drawn and not when the module
 * loads. At a height of 680 the size is 12; at 1360 it is 12 + (24 - 12) / 2 = 18.
 */
const grey = (): TextStyle => ({ fontSize: sized(12), lineHeight: 18, color: '#9B9B9B' })
const button: ViewStyle = { minHeight: 44, alignItems: 'center', justifyContent: 'center' }
const buttonText = (): TextStyle => ({ fontSize: sized(18), fontWeight: 'bold', color: 'white' })
/**
 * The text must be readable on the brand's secondary colour. The Record type makes a brand without
 * an entry here a type error.
 */
const tagColours: Record<BrandKey, string> = { ovra: 'black', teka: 'black', pilo: 'white', vrun: 'black' }
