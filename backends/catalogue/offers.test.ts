import { pricedLine } from '../basket/pricedLine'
import { recommendedProduct } from '../product_page/recommendedProduct'
import { productCell } from './cells'
import { money } from './money'
import { onlineOffers, storeOffers } from './offers'
import { paymentsOf } from './payments'
import { products } from './products'
import { sampleProducts } from './samples'
import { sellersIn } from './sellers'

test('cards, shelves, the opened page and the basket show the same price for a product', () => {
  const sold = products.filter((product) => onlineOffers(product).length > 0)
  const disagreeing = sold.filter((product) => {
    const offers = onlineOffers(product)
    const [first] = offers
    // If there is something to choose, the page shows the lowest price of all offers.
    const opening =
      product.variations.length > 1 ? Math.min(...offers.map(({ cents }) => cents)) : first?.cents
    const line = { id: '', sku: first?.variation.sku ?? '', quantity: 1, services: [] }
    const prices = [
      productCell(product, '').price,
      `R$ ${recommendedProduct(product, '').offerPrice}`,
      money(opening ?? 0),
      money(pricedLine(line).cents),
    ]
    return new Set(prices).size > 1
  })
  expect(sold.length).toBeGreaterThan(1000)
  // For this product, "a partir de" is the price of a used piece.
  expect(disagreeing.map(({ id }) => id)).toEqual([sampleProducts.usedBesideNew])
})

test('a page’s first offer has the card’s price, and no new piece is cheaper', () => {
  const wrong = products.filter((product) => {
    const [first, ...others] = onlineOffers(product)
    if (!first) return false
    const isCheaper = others.some(
      (offer) => offer.condition === first.condition && offer.cents < product.cents,
    )
    return first.cents !== product.cents || isCheaper
  })
  expect(wrong.map(({ id }) => id)).toEqual([])
})

test('no two offers share an id, and all are in stock and from a seller of that department', () => {
  const offers = products.flatMap((product) => [...onlineOffers(product), ...storeOffers(product)])
  expect(new Set(offers.map(({ id }) => id)).size).toBe(offers.length)
  expect(offers.filter(({ variation }) => variation.stock < 1)).toEqual([])
  const strange = products.filter((product) =>
    onlineOffers(product).some(({ seller }) => !sellersIn(product.department.id).includes(seller)),
  )
  expect(strange.map(({ id }) => id)).toEqual([])
})

test('instalments add up to what a plan costs, to the cent', () => {
  const plans = products.flatMap((product) =>
    Object.values(paymentsOf(product.cents, product)).flatMap((payment) =>
      payment.plans.map((plan) => ({ ...plan, price: payment.cents, id: product.id })),
    ),
  )
  const wrong = plans.filter(({ quantity, instalment, total, monthly }) => {
    const rounding = instalment * quantity - total
    return !Number.isInteger(total) || rounding < 0 || rounding >= quantity || (monthly > 0 && rounding !== 0)
  })
  expect(wrong).toEqual([])
  const onePayment = plans.filter(({ quantity }) => quantity === 1)
  expect(onePayment.filter(({ total, price }) => total !== price)).toEqual([])
})
