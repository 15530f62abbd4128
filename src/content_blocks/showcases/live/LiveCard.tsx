/*
 * Draws one product as a card with two press targets: the upper area calls onPress, the button
 * below it onAdd. The card keeps no state, so its button changes only when the parent passes a new
 * isAdded. The stock decides whether the button or a sold-out line closes the card.
 */
import { View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { isTrue } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { PushButton, Touchable, type PushButtonLook } from '../../../design_kit'
import { ElevatedCard } from '../../media/ElevatedCard'
import { ProductPicture } from '../../parts/ProductPicture'
import { RatingStars } from '../../parts/RatingStars'

/** A product of a broadcast, with its own way into the basket. */
export function LiveCard({ product, width, isAdded, onPress, onAdd }: LiveCardProps) {
  const { prodId, name, image, price, installment, rating, stock } = product
  const { colors, font } = BrandManager
  const small = { fontSize: font.size.xs, color: colors.darkGray }
  // Also begins the spoken label, where the name follows, as in 'adicionado: Caneca', to tell the
  // buttons of several cards apart.
  const action = isAdded ? 'adicionado' : 'adicionar a cesta'
  return (
    <ElevatedCard style={{ width }}>
      <Touchable accessibilityLabel={[name, price].filter(Boolean).join(', ')} onPress={onPress} style={body}>
        <View style={{ gap: 6 }}>
          <ProductPicture image={image} style={picture} />
          <View style={{ height: 16 }}>
            <RatingStars rating={rating} size={16} />
          </View>
        </View>
        <View style={{ flex: 1 }}>
          <Text style={[small, { paddingRight: 36 }]}>{`código:${prodId}`}</Text>
          <Text numberOfLines={2} style={[nameText, { fontSize: font.size.sm }]}>
            {name}
          </Text>
          <Text style={{ fontSize: font.size.lg, fontWeight: 'bold', color: 'black' }}>{price}</Text>
          <Text style={small}>{installment}</Text>
        </View>
        <View style={[badge, { backgroundColor: colors.primary }]}>
          <Text style={{ color: 'white', fontSize: font.size.xs, fontWeight: 'bold' }}>live</Text>
        </View>
      </Touchable>
      {isTrue(stock) ? (
        <PushButton
          look={addLook()}
          label={action}
          aria-label={`${action}: ${name}`}
          isDisabled={isAdded}
          onPress={onAdd}
        />
      ) : (
        <Text style={[soldOut, { fontSize: font.size.sm, borderTopColor: colors.lightGray }]}>
          ops! vendemos todo o estoque
        </Text>
      )}
    </ElevatedCard>
  )
}
type LiveCardProps = {
  product: ProductCellRecord
  width: number
  /**
   * Changes the label of the button and disables it.
   */
  isAdded: boolean
  onPress: () => void
  /**
   * A second press can come before the new isAdded is drawn, so the receiver has to cope with
   * repeats.
   */
  onAdd: () => void
}

/** What sells, whatever the brand. */
const sale = '#1e8a3c'

/**
 * The growth gives this area the height left over in the card.
 */
const body: ViewStyle = { flexDirection: 'row', flexGrow: 1, gap: 12, padding: 12 }
const picture: ImageStyle = { width: 100, height: 100 }
/**
 * The least height is two lines of 18, so a name of one line takes as much room as one of two and
 * the prices below stay level.
 */
const nameText: TextStyle = { marginVertical: 4, lineHeight: 18, minHeight: 36, color: 'black' }
/**
 * Lies over the row without taking room in it; the line with the code leaves 36 free at its right
 * for it.
 */
const badge: ViewStyle = {
  position: 'absolute',
  top: 8,
  right: 8,
  paddingVertical: 2,
  paddingHorizontal: 8,
  borderRadius: 10,
}
/**
 * A function, because the font size is read from the brand at each draw; a constant would keep the
 * size found when the module loaded.
 */
const addLook = (): PushButtonLook => ({
  Text,
  text: { color: sale, fontSize: BrandManager.font.size.md, fontWeight: 'bold' },
  box: { height: 44, margin: 12, marginTop: 0, borderWidth: 1, borderColor: sale, borderRadius: 4 },
})
/**
 * Besides its text this takes 1 + 18 + 18 = 37 in height, against 44 + 12 = 56 for the button and
 * its margin.
 */
const soldOut: TextStyle = {
  marginHorizontal: 12,
  paddingVertical: 18,
  borderTopWidth: 1,
  textAlign: 'center',
  color: 'black',
}
