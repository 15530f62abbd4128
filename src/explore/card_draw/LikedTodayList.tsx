/*
 * Lists the products that the customer liked today, in the order in which they liked them. The
 * game holds the likes as indexes into its product list, so each row is looked up there first. A
 * press passes a shared gate and then dispatches the action that opens the product.
 */
import { useState } from 'react'
import { Image, ScrollView, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { gate } from '../../core/timing'
import { Touchable } from '../../design_kit'
import { exploreColors } from '../exploreColors'
import type { TinderData } from '../swipe_game/TinderStorage'
import { DiscountTag } from '../products/DiscountTag'
import { useExploreDispatch } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'
import { useTellView } from '../tracking/useTellView'
import { openLikedFind } from './findActions'

/** What the customer liked of the day's products, until the day ends. */
export function LikedTodayList({ game: { products, likedProductsIndexes } }: { game: TinderData }) {
  const dispatch = useExploreDispatch()
  // Made once for the life of the list and shared by its rows, so a press on whichever row asks
  // the same gate before a product opens.
  const [mayOpen] = useState(() => gate())
  // The quantity counts the day's whole deck, not just the liked products.
  useTellView('EXPLORE_TINDER_VIEW_PRODUCTS_LIKE_TODAY', { products_quantity: products.length })
  // With three products and the indexes [2, 0], the rows are the third product and then the first.
  // An index without a product turns into an empty array, which `flatMap` drops, so a mismatch
  // costs a row and not a crash. The rows are keyed by `prodId`, which must therefore be unique in
  // the deck; `fetchTinderProducts` removes repeated ids.
  return (
    <View style={{ flex: 1, backgroundColor: exploreColors.ground }}>
      <View style={header}>
        <ScalableText style={{ fontSize: 22, color: '#333333' }}>Produtos curtidos do dia</ScalableText>
        <ScalableText style={{ fontSize: 15, color: '#666666' }}>Esta lista se encerrará hoje</ScalableText>
      </View>
      <ScrollView>
        {likedProductsIndexes
          .flatMap((place) => products[place] ?? [])
          .map((product) => (
            <LikedProductRow
              key={product.prodId}
              product={product}
              onPress={() => mayOpen() && dispatch(openLikedFind(product))}
            />
          ))}
      </ScrollView>
    </View>
  )
}

function LikedProductRow({ product, onPress }: { product: ExploreProduct; onPress: () => void }) {
  // The former price and the badge text may be absent or empty. The ternaries then give null, as
  // React Native accepts no bare string directly inside a view.
  const { name, image, price, priceFrom, discountBadgeText } = product
  return (
    <Touchable accessibilityLabel={name} onPress={onPress} style={row}>
      <Image source={{ uri: image }} resizeMode="contain" style={picture} />
      {discountBadgeText ? <DiscountTag text={discountBadgeText} style={badge} /> : null}
      <View style={{ flex: 1, gap: 4 }}>
        <ScalableText numberOfLines={2} style={{ fontSize: 14, color: '#666666' }}>
          {name}
        </ScalableText>
        {priceFrom ? <ScalableText style={former}>{priceFrom}</ScalableText> : null}
        <ScalableText style={now}>{price}</ScalableText>
      </View>
    </Touchable>
  )
}

const header: ViewStyle = { height: 80, alignItems: 'center', justifyContent: 'center' }
/**
 * Margins don't collapse in React Native, so without a top margin the rows stand 10 apart instead
 * of 20.
 */
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  margin: 10,
  marginTop: 0,
  paddingRight: 10,
  borderRadius: 2,
  backgroundColor: 'white',
}
const picture: ImageStyle = { width: 110, height: 110, margin: 10 }
/**
 * Lies over the picture's corner without taking room in the row; the offsets of 10 equal the
 * picture's margin.
 */
const badge: ViewStyle = { position: 'absolute', top: 10, left: 10, borderRadius: 3 }
const former: TextStyle = { fontSize: 12, color: '#999999', textDecorationLine: 'line-through' }
const now: TextStyle = { fontSize: 16, fontWeight: 'bold', color: '#333333' }
