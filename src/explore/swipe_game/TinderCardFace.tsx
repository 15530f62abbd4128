import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText, Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Svg } from '../../design_kit'
import { raised } from '../../platform/raised'
import type { ExploreProduct } from '../store/records'

/** A product as the swipe game shows it. */
export function TinderCardFace({ product, hasSummary }: CardFaceProps) {
  const { name, price, image, numReviews, request_id } = product
  const { colors, font } = BrandManager
  return (
    <View style={face}>
      <View style={frame}>
        <Image source={{ uri: image }} resizeMode="contain" accessibilityLabel={name} style={picture} />
      </View>
      <View style={row}>
        <Text numberOfLines={2} style={{ flex: 1, minWidth: 0, fontSize: 14, color: colors.darkerGray }}>
          {name}
        </Text>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[amount, { fontSize: font.size.xxl, color: colors.darkerGray }]}
        >
          {price}
        </Text>
      </View>
      {hasSummary && (
        <View style={summary}>
          <Svg image="icon-info" fill={colors.primary} width={24} height={24} />
        </View>
      )}
      <View style={foot}>
        {numReviews && String(numReviews) !== '0' ? (
          <>
            <Image source={globalThis.assets.curtirCinza} style={{ width: 16, height: 16, marginRight: 6 }} />
            <ScalableText numberOfLines={1} style={{ fontSize: font.size.sm, color: colors.gray }}>
              {String(numReviews) === '1' ? '1 pessoa gostou' : `${numReviews} pessoas gostaram`} deste
              produto
              {request_id ? '*' : '.'}
            </ScalableText>
          </>
        ) : null}
      </View>
    </View>
  )
}

export type CardFaceProps = {
  product: ExploreProduct
  /** The card's place in the stack: 0 on top. */
  cardOrder: number
  /** Whether the card has a synopsis, which opens from its corner. */
  hasSummary: boolean
}

const face: ViewStyle = { flex: 1, borderRadius: 10, backgroundColor: 'white', ...raised(3) }
const summary: ViewStyle = {
  position: 'absolute',
  top: 5,
  right: 12,
  width: 50,
  height: 50,
  alignItems: 'center',
  justifyContent: 'center',
}
const frame: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
const picture = { width: '85%', height: '85%' } as const
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  minHeight: 40,
  paddingHorizontal: 12,
}
const amount: TextStyle = { minWidth: '40%', maxWidth: '60%', textAlign: 'right', fontWeight: 'bold' }
const foot: ViewStyle = { flexDirection: 'row', alignItems: 'center', height: 32, paddingHorizontal: 12 }
