import { createBackEnds } from './app'
import { paymentsOf } from './catalogue/payments'
import { findProduct } from './catalogue/products'
import { dailyOffers } from './dailyOffers'

test('the pages of daily offers begin with those of the home: the offers of the day, then those of the last hours', async () => {
  const backEnds = createBackEnds()
  const ask = async <Answer>(path: string) =>
    (await (await backEnds.request(`/worlds/t/${path}`)).json()) as Answer
  type Page = Record<string, { component: { children: { productId: string }[] } }>
  const published = (page: string) => ask<Page>(`publications/tessik-api/publications/app/ovrana/${page}`)
  const slots = [(await published('offer')).contenttop1, (await published('home')).contenttop3]
  const ofHome = slots.flatMap((slot) => slot?.component.children.map(({ productId }) => productId) ?? [])
  expect(ofHome).toHaveLength(8)
  type Offers = { products: { prodId: string; type: string }[] }
  for (const page of ['oferta-do-dia', 'oferta-wow']) {
    const { products } = await ask<Offers>(`composition/url-app/${page}`)
    const ids = products.filter(({ type }) => type !== 'Esgotado').map(({ prodId }) => prodId)
    expect(ids.slice(0, ofHome.length)).toEqual(ofHome)
    expect(new Set(ids).size).toBe(ids.length)
  }
})

test('what is announced as cheaper by bank slip is so', () => {
  const slips = dailyOffers('oferta-do-dia', '').filter(({ type }) => type === 'Boleto')
  const announced = slips.map(({ prodId, header }) => {
    const product = findProduct(prodId)!
    return [header, `${paymentsOf(product.cents, product).slip.off}% off no boleto`]
  })
  expect(announced).toEqual([['10% off no boleto', '10% off no boleto']])
})
