import { act, fireEvent, screen } from '@testing-library/react-native'
import { world } from '../../../testing/phone'
import { drawSection } from '../../../testing/productSection'
import { setCookie } from '../store/session/cookies'
import { listedOffers, planText } from './listedOffers'
import { MoreOffersScreen } from './MoreOffersScreen'

const offer = (id: string, salesPrice: number, seller: string, condition = 'NEW', sku = 's') => ({
  id,
  salesPrice,
  condition,
  _links: { sku: { id: sku } },
  _embedded: { seller: { id: seller } },
})

test('lists the shop’s own offers first, then the cheapest', () => {
  const offers = [
    offer('dear', 30, 'x'),
    offer('own', 40, 'shop'),
    offer('cheap', 20, 'y'),
    offer('used', 10, 'x', 'USED'),
    offer('repackaged', 5, 'x', 'REWRAPPED'),
    offer('other', 1, 'x', 'NEW', 'other'),
  ]
  const { fresh, used } = listedOffers(offers, 's', { sellerId: 'shop' })
  expect([fresh, used].map((list) => list.map(({ id }) => id))).toEqual([['own', 'cheap', 'dear'], ['used']])
  const planOf = (quantity: number) =>
    planText({
      id: 'a',
      paymentOptions: { CARTAO_VISA: { installments: [{ quantity, value: 10, interestRate: 0 }] } },
    })
  expect([planOf(1), planOf(3)]).toEqual([undefined, '(3x de R$ 10,00 sem juros)'])
})

test('quotes and sells all sellers’ offers, new and used', async () => {
  const { shell, id } = await drawSection(
    'usedBesideNew',
    (productId) => <MoreOffersScreen params={{ id: productId, sku: `${productId}00` }} />,
    { cep: '01310100' },
  )
  const [first] = await screen.findAllByText('COMPRAR')
  await screen.findAllByText('Preço + Frete:')
  fireEvent.press(first!)
  expect(shell.cart).toMatchObject([{ productId: id, sku: `${id}00`, condition: 'NEW', origin: 'PDP' }])
  fireEvent.press(screen.getByText(/^usados \(1\)$/))
  expect(await screen.findByText('vendedor:')).toBeTruthy()
  fireEvent.press(await screen.findByText('COMPRAR'))
  expect(await screen.findByText('Esse produto é usado')).toBeTruthy()
})

test('a place that is chosen on another screen counts for all offers, and no quote is requested twice', async () => {
  const { page, requests, settled } = await drawSection(
    'usedBesideNew',
    (id) => <MoreOffersScreen params={{ id, sku: `${id}00` }} />,
    { cep: '01310100' },
  )
  await screen.findAllByText('Preço + Frete:')
  await act(async () => page.dispatch(setCookie('persistentCep', '69020030')))
  expect(await screen.findByDisplayValue('69020-030')).toBeTruthy()
  await act(settled)
  fireEvent.changeText(screen.getByLabelText('CEP'), '50030-230')
  await act(settled)
  const quotes = (await requests()).filter(({ path }) => path.startsWith('/freight'))
  const different = new Set(quotes.map(({ query }) => JSON.stringify(query)))
  expect(quotes).toHaveLength(different.size)
})

test('a used product can’t be bought before its delivery is quoted, and a failed quote can be retried', async () => {
  const { breakBackEnd } = await drawSection('usedBesideNew', (id) => (
    <MoreOffersScreen params={{ id, sku: `${id}00` }} />
  ))
  fireEvent.press(await screen.findByText(/^usados \(1\)$/))
  expect(await screen.findByText('vendedor:')).toBeTruthy()
  expect(screen.queryAllByText('COMPRAR')).toHaveLength(0)
  await breakBackEnd({ match: 'GET /freight', status: 503 })
  fireEvent.changeText(await screen.findByLabelText('CEP'), '01310-100')
  const retry = await screen.findByText('Tentar novamente')
  expect(screen.queryAllByText('COMPRAR')).toHaveLength(0)
  await fetch(`${world}/control`, { method: 'DELETE' })
  fireEvent.press(retry)
  expect(await screen.findByText('COMPRAR')).toBeTruthy()
})

test('the link to used offers opens their tab, which tells when a seller doesn’t deliver', async () => {
  const { breakBackEnd } = await drawSection('usedBesideNew', (id) => (
    <MoreOffersScreen params={{ id, sku: `${id}00`, isUsed: true }} />
  ))
  expect(await screen.findByText('vendedor:')).toBeTruthy()
  await breakBackEnd({ match: 'GET /freight', body: { options: [], warnings: [{ code: 'CANT_DELIVER' }] } })
  fireEvent.changeText(await screen.findByLabelText('CEP'), '01310-100')
  expect(await screen.findByText(/^Desculpe, essa loja não faz entrega/)).toBeTruthy()
})

test('express delivery for subscribers shows the seal on new offers, and its name on used ones', async () => {
  const { breakBackEnd } = await drawSection('usedBesideNew', (id) => (
    <MoreOffersScreen params={{ id, sku: `${id}00` }} />
  ))
  await breakBackEnd({
    match: 'GET /freight',
    body: { options: [{ id: 'EXPRESSPRIME', default: 1, price: 0, eta: { hours: 3 } }] },
  })
  fireEvent.changeText(await screen.findByLabelText('CEP'), '01310-100')
  await screen.findAllByText('Preço + Frete:')
  expect(screen.queryByText('EXPRESSPRIME')).toBeNull()
  fireEvent.press(screen.getByText(/^usados \(1\)$/))
  expect(await screen.findByText('EXPRESSPRIME')).toBeTruthy()
})
