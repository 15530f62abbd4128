import { Pressable, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { DiscountFlag, ElevatedCard } from '../../../content_blocks'
import { Image } from '../../../design_kit'
import { useBasket } from '../basket/useBasket'
import { ink } from '../parts/looks'
import { getCartLineBySellerStoreId } from '../state/cartLines'
import { useCatalogue } from '../state/KelmStore'
import type { StoreProduct } from '../state/records'
import { StoreQuantityButton } from './StoreQuantityButton'

/** A product of the store, with how many of it lie in the basket. */
export function StoreProductCell({ product, onGallery, showProductInfo, style }: StoreProductCellProps) {
  const { name, image, pricing, sku } = product
  const side = onGallery ? 100 : 120
  const showInfo = () => showProductInfo(product)
  return (
    <ElevatedCard style={style}>
      {/* Screen readers can't reach a button inside a button, so for them the name is the button. */}
      <Pressable accessible={false} tabIndex={-1} onPress={showInfo} style={row}>
        <Image src={image} width={side} height={side} />
        <View style={texts}>
          <Text accessibilityRole="button" numberOfLines={2} onPress={showInfo} style={title}>
            {name}
          </Text>
          {pricing ? (
            <>
              <FormerPrice {...product.discount} />
              <Text style={price}>R$ {pricing.value}</Text>
              <Quantity key={sku} product={product} />
            </>
          ) : (
            <Text style={soldOut}>PRODUTO INDISPONÍVEL</Text>
          )}
        </View>
      </Pressable>
    </ElevatedCard>
  )
}
type StoreProductCellProps = {
  product: StoreProduct
  /** A smaller picture, for the store's own page. */
  onGallery?: boolean
  showProductInfo: (product: StoreProduct) => void
  style?: StyleProp<ViewStyle>
}

function FormerPrice({ priceWithoutDiscount, rate }: NonNullable<StoreProduct['discount']>) {
  if (!priceWithoutDiscount && !rate) return null
  return (
    <View style={line}>
      {priceWithoutDiscount && <Text style={former}>R$ {priceWithoutDiscount}</Text>}
      {!!rate && <DiscountFlag discountBadgeText={`${rate}%`} />}
    </View>
  )
}

/** Only this part is drawn again when the basket changes. */
function Quantity({ product }: { product: StoreProduct }) {
  const { sku } = product
  const basket = useBasket()
  const isBusy = useCatalogue(({ busySkus }) => busySkus.includes(sku))
  const quantity = useCatalogue(
    ({ cart, selectedStore: store }) =>
      getCartLineBySellerStoreId(cart, sku, store?.sellerId, store?.id)?.quantity ?? 0,
  )
  return (
    <StoreQuantityButton
      name={product.name}
      quantity={quantity}
      loading={isBusy}
      addPress={() => basket.change(product, 'ADD')}
      incPress={() => basket.change(product, 'INCREMENT')}
      decPress={() => basket.change(product, 'DECREMENT')}
      style={{ marginTop: 8 }}
    />
  )
}

const row: ViewStyle = { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 }
const texts: ViewStyle = { flex: 1 }
const line: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: 8,
  rowGap: 2,
  marginTop: 4,
}
const title: TextStyle = { fontSize: 14, lineHeight: 18, color: ink }
const former: TextStyle = { fontSize: 12, color: '#757575', textDecorationLine: 'line-through' }
const price: TextStyle = { marginTop: 2, fontSize: 18, fontWeight: 'bold', color: ink }
const soldOut: TextStyle = {
  marginTop: 12,
  padding: 10,
  borderWidth: 1,
  borderColor: '#ccc',
  borderRadius: 4,
  fontSize: 12,
  fontWeight: 'bold',
  textAlign: 'center',
  color: '#666',
}
