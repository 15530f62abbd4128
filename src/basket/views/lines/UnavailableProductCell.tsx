/*
 * Shows a sold-out product with a faded picture, a grey name and text buttons in place of the
 * quantity and the price. Nothing here opens the product's page. The buttons pass the line's id,
 * and for favourites also the SKU, to the callbacks from `BasketProductLine`, which track the
 * waiting.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { BasketLineImage } from './BasketLineImage'
import { entryDelay } from './entryDelay'
import { LineName } from './LineName'
import { PrimeMark } from './PrimeMark'

/** A sold-out product, which can only be saved for later or removed. */
export function UnavailableProductCell({
  lineId,
  productSku,
  index,
  isPrime,
  ...line
}: UnavailableProductCellProps) {
  const { moveToFavourite, removeProduct } = getLocale()
  // Both buttons share this style, in the colour of the current brand.
  const link = { fontSize: 13, color: useBasketTheme().brandColor }
  // Appears more slowly than a line that can be bought: it takes 1500 instead of 750, after a
  // delay of 600 at index 0, 1600 at index 2 and 3100 from index 5 on.
  return (
    <FadeIn visible duration={1500} delay={entryDelay(index, 600, 500)} style={cell}>
      <View style={product}>
        <BasketLineImage soldOut image={line.image} />
        <View style={column}>
          {isPrime && <PrimeMark />}
          <LineName isPrime={isPrime} color="#6e6e6e">
            {line.productName}
          </LineName>
          <Text style={soldOut}>produto esgotado</Text>
        </View>
      </View>
      <View style={actions}>
        {line.isLogged && (
          <LoadingWrapper
            accessibilityLabel={`${moveToFavourite}: ${line.productName}`}
            isLoading={line.isFavoriting}
            onPress={() => line.onFavorite(lineId, productSku)}
            style={button}
          >
            <Text style={link}>{moveToFavourite}</Text>
          </LoadingWrapper>
        )}
        <LoadingWrapper
          accessibilityLabel={`${removeProduct}: ${line.productName}`}
          isLoading={line.isRemoving}
          onPress={() => line.onRemove(lineId)}
          style={button}
        >
          <Text style={link}>{removeProduct}</Text>
        </LoadingWrapper>
      </View>
    </FadeIn>
  )
}
/**
 * A subset of what a line has, so that `BasketProductLine` can give the same props to this cell or
 * to `BasketLineContent`.
 */
type UnavailableProductCellProps = {
  lineId: string
  productSku: string
  image?: string
  productName: string
  index: number
  isPrime?: boolean
  /** Only customers who are logged in can save a product. */
  isLogged?: boolean
  isFavoriting?: boolean
  isRemoving?: boolean
  onRemove: (lineId: string) => void
  onFavorite: (lineId: string, productSku: string) => void
}

const cell: ViewStyle = { backgroundColor: 'white' }
/**
 * No padding below, because the buttons underneath bring their own space with a height of at least
 * 44.
 */
const product: ViewStyle = { flexDirection: 'row', padding: 12, paddingBottom: 0, gap: 12 }
/**
 * Aligned to the start, so that the children keep their own width instead of being stretched
 * across the column.
 */
const column: ViewStyle = { flex: 1, gap: 4, alignItems: 'flex-start' }
const soldOut: TextStyle = { fontSize: 13, color: 'black' }
/**
 * Aligned to the end, so that the button for removal stays at the right edge whether or not the
 * one for favourites is there.
 */
const actions: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'flex-end',
  gap: 20,
  paddingHorizontal: 12,
}
/**
 * Gives the small text of size 13 a press area that is easier to hit.
 */
const button: ViewStyle = { minHeight: 44, justifyContent: 'center' }
