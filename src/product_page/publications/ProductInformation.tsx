import type { ViewStyle } from 'react-native'
import { Badge, color, Rating, Text, useTheme, View } from '../../design_kit'
import { PrimeSeal } from '../shared/PrimeSeal'
import type { CardLayout } from './cardLayout'
import type { PublishedProduct } from './publishedProduct'

type Part = { product: PublishedProduct; layout: CardLayout }

/** Name, badges and price of a published product. */
export function ProductInformation({ product, layout }: Part) {
  const { name, ink, isSoldOut, offerPrice } = product
  const inked = ink && { color: ink }
  const isBelowCountdown = product.timer && !layout.isRow
  return (
    <View style={[{ padding: layout.isSimple ? 0 : 10, gap: 6 }, isBelowCountdown && { paddingTop: 18 }]}>
      <Text numberOfLines={2} style={[{ fontSize: 14 }, inked]}>
        {name}
      </Text>
      {!layout.isSimple && (
        <>
          <Badges product={product} />
          {isSoldOut && (
            <View style={soldOut}>
              <Text size="xxs">Ops! Já vendemos todo o estoque.</Text>
            </View>
          )}
          {offerPrice && <ProductPrice product={product} layout={layout} />}
        </>
      )}
    </View>
  )
}

function Badges({ product }: { product: PublishedProduct }) {
  const { ratingAverage, ratingQuantity, isPreSale, condition, isRecommended } = product
  return (
    <View inline style={badges}>
      {ratingQuantity > 0 && (
        <Rating
          size="sm"
          average={ratingAverage}
          quantity={ratingQuantity}
          showCounter={false}
          spacing={null}
        />
      )}
      {isPreSale ? (
        <Badge variant="bordered" style={{ borderColor: color.secondary.pilo }}>
          Pré-venda
        </Badge>
      ) : condition === 'USED' ? (
        <Badge variant="bordered">Usado</Badge>
      ) : (
        isRecommended && (
          <Badge variant="bordered" icon={recommended}>
            Indica
          </Badge>
        )
      )}
    </View>
  )
}

function ProductPrice({ product, layout }: Part) {
  const { brand, color: hues } = useTheme()
  const { productInfo, offerPrice, installment, isPrime, ink } = product
  const inked = ink && { color: ink }
  return (
    <View>
      {productInfo && (
        <Text strong numberOfLines={1} style={[{ fontSize: 12 }, inked]}>
          {productInfo}
        </Text>
      )}
      <View inline style={badges}>
        <Text style={{ fontSize: layout.priceSize, color: ink ?? hues.primary[brand] }}>R$ {offerPrice}</Text>
        {isPrime && <PrimeSeal />}
      </View>
      {installment && <Text style={[{ fontSize: 14 }, inked]}>{installment}</Text>}
    </View>
  )
}

const badges: ViewStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 6 }
const soldOut: ViewStyle = { padding: 8, borderRadius: 4, backgroundColor: '#eee' }
const recommended = {
  image: 'icon-brand',
  fill: '#0433FF',
  width: '18',
  title: 'Indica',
  description: 'Tekamar',
}
