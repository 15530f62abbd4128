import { onlineOffers, storeOffers } from './offers'
import { paymentsOf } from './payments'
import { products } from './products'

test('a page asks first what the card says, and nobody asks less for a new piece', () => {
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

test('no two offers share an id, and all sell something that is left', () => {
  const offers = products.flatMap((product) => [...onlineOffers(product), ...storeOffers(product)])
  expect(new Set(offers.map(({ id }) => id)).size).toBe(offers.length)
  expect(offers.filter(({ variation }) => variation.stock < 1)).toEqual([])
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
