/*
 * Shows the product card in both layouts, with its seals and stamps, without stock or picture, and
 * in the second generation of the theme. Two products supply the data: `phone` has a full price
 * and a discount, while `fridge` has only an offer price. Specimens spread one of them and then
 * add or replace single props.
 */
import { writeDate } from '../../../src/core/formats'
import { ProductCard, useTheme, View, type ProductCardProps } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * The figures agree with each other: from 2199.00 to 1799.90 is about 18% off, the `stampDiscount`
 * used below, and ten parts of 179.99 make 1799.90.
 */
const phone = {
  name: 'Smartphone Orvik Nova 12 128GB 4G Tela 6.6" Câmera 50MP - Azul',
  image: { medium: '/pictures/phone/2f6fd0.svg' },
  price: '2.199,00',
  offerPrice: '1.799,90',
  installment: '10x de R$ 179,99 sem juros',
  ratingAverage: 4.5,
  ratingQuantity: 1284,
}
const fridge = {
  name: 'Geladeira Frost Free Gelara Duplex 375L com Painel Touch - Branco',
  image: { medium: '/pictures/fridge/e9ebee.svg' },
  offerPrice: '2.999,00',
  productInfo: 'a partir de',
  installment: '12x de R$ 249,92 sem juros',
  ratingAverage: 3.8,
}
/**
 * An end time 5 hours and 12 minutes after the module loads, passed to `timeLeft` as a written
 * date and not as a duration. Loaded at 20:00, it falls at 01:12 on the next day.
 */
const tonight = writeDate(new Date(Date.now() + 5.2 * 3600000), 'DD/MM/YYYY HH:mm:ss')
const cover = '/pictures/banner/700x700/2f3a5f/phone/Lançamento/só no app.svg'
/**
 * `as const` keeps 'wrap' and 'flex-start' as literal types; widened to string they would not fit
 * a style.
 */
const pair = { gap: 16, flexWrap: 'wrap', alignItems: 'flex-start' } as const

/**
 * Copies the current theme and changes only its version, so the colours and sizes stay. The theme
 * follows the spread and cannot be overridden, but `variant` can.
 */
function SecondCard(props: ProductCardProps) {
  const theme = useTheme()
  return <ProductCard variant="vertical" {...props} theme={{ ...theme, version: '2' }} />
}

/**
 * `image={undefined}` has to follow the spread to take the picture away. The loading card gets no
 * product data at all.
 */
export const specimens: Specimens = {
  vertical: (
    <View inline style={pair}>
      <ProductCard {...phone} variant="vertical" favorite stampDiscount={18} prime />
      <ProductCard {...fridge} variant="vertical" favorite favoriteActive iconPrice="down" />
    </View>
  ),
  'horizontal, sponsored, with recommendation and wallet': (
    <ProductCard
      {...phone}
      variant="horizontal"
      favorite
      showAdsStamp
      recommendedProduct
      stampDiscount={18}
      ivu={{ text: 'Ganhe até ', highlight: 'R$ 35,99 de volta' }}
      brandCardInstallment="até 24x sem juros"
    />
  ),
  'seals of subscription and from abroad, conditions': (
    <View inline style={pair}>
      <ProductCard {...phone} variant="vertical" offerPrime conditions={['NEW', 'USED']} />
      <ProductCard {...fridge} variant="vertical" internationalStamp conditions={['NEW']} pickupStore />
    </View>
  ),
  'sold out, without a picture, loading': (
    <View inline style={pair}>
      <ProductCard {...phone} variant="vertical" inStock={false} stampDiscount={18} />
      <ProductCard {...fridge} variant="vertical" image={undefined} preSale />
      <ProductCard variant="vertical" isLoading />
    </View>
  ),
  'second generation': (
    <View inline style={pair}>
      <SecondCard
        {...phone}
        stampDiscount={18}
        prime
        recommendedProduct
        conditions={['NEW', 'USED']}
        favorite
      />
      <SecondCard {...fridge} timeLeft={tonight} preSale />
    </View>
  ),
  'second generation, cover': (
    <SecondCard
      {...phone}
      image={{ medium: cover }}
      cover
      stampDiscount={18}
      prime
      productInfo="por"
      timeLeft={tonight}
    />
  ),
}
