import { pictureOf } from './catalogue/cells'
import { money } from './catalogue/money'
import { instalmentOf, paymentsOf } from './catalogue/payments'
import { products, type Product } from './catalogue/products'

const onAir = products
  .filter(({ department }) => department.id === 'tv-e-video' || department.id === 'eletroportateis')
  .slice(0, 8)

/** The products of the sales programme on television, the one on air first. */
export const tvOffers = (origin: string) => ({
  tvOffer: onAir.map(({ id }) => id),
  products: Object.fromEntries(onAir.map((product) => [product.id, tvProduct(product, origin)])),
})

const tvProduct = (product: Product, origin: string) => {
  const { id, name, cents, installments, variations, seller, rating } = product
  return {
    id,
    name,
    skuId: variations[0]?.sku,
    sellerId: seller.id,
    image: { medium: pictureOf(product, origin) },
    price: paymentsOf(cents, product).slip.cents / 100,
    productInfo: 'No boleto por:',
    installment: `${installments}x de ${money(instalmentOf(cents, installments))} sem juros`,
    ratingAverage: rating,
    inStock: variations.some(({ stock }) => stock > 0),
  }
}
