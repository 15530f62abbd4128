import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { products } from '../../../backends/catalogue/products'
import { pastQuestions } from '../../../backends/questions/question'
import { World } from '../../../backends/world'
import { startPhone } from '../../../testing/phone'
import { customerChanged } from '../store/session/customerChanged'
import { productStore } from './pageStore'

/** What the page shows thanks to each back end; undefined where nothing depends on it alone. */
const signs = {
  freight: 'Prazo',
  reviews: 'Ver mais resenhas',
  questions: /perguntas? sobre este produto$/,
  composition: /^quem viu, viu também$/i,
  customers: /^Frete para: Avenida Paulista/,
  descriptions: undefined,
  slugs: undefined,
  'postal-codes': undefined,
}
const faults = {
  'is down': { status: 503 },
  'answers nonsense': { body: '<html>Em manutenção</html>' },
  // The answer may arrive during the next case.
  'takes its time': { delay: 1500 },
}
const cases = Object.entries(signs).flatMap(([backEnd, sign]) =>
  Object.entries(faults).map(([how, fault]) => ({ backEnd, sign, how, fault })),
)

// The store caches products for the life of the process, so each case opens another one.
const world = new World('test')
const unseen = products.filter(
  (product) =>
    product.variations.length === 1 &&
    product.variations[0]!.stock > 0 &&
    product.reviews > 5 &&
    product.condition === 'NEW' &&
    pastQuestions(product, world).length > 0,
)
function open(phone: ReturnType<typeof startPhone>) {
  const feature = { QEA: 'true', freightFromAddress: 'true' }
  phone.open('ProductPage', { id: unseen.shift()!.id, configs: { feature } })
}
afterEach(() => void productStore().dispatch(customerChanged()))
const retry = () => screen.findByText('TENTAR NOVAMENTE')

test.each(cases)('while $backEnd $how the rest of the page works', async ({ backEnd, sign, how, fault }) => {
  const phone = startPhone({ customer: 'ana' })
  phone.shell.storage['@cookie:persistentCep'] = '01310100'
  await phone.breakBackEnd({ match: ` /${backEnd}/`, ...fault })
  open(phone)
  for (const other of Object.values(signs)) if (other && other !== sign) await screen.findByText(other)
  expect(screen.getByText('COMPRAR')).toBeEnabled()
  const isLate = how === 'takes its time'
  expect(sign && !isLate ? screen.queryByText(sign) : null).toBeNull()
})

test.each([
  ['the page', 'offers', 'COMPRAR', faults['is down']],
  ['the page', 'offers', 'COMPRAR', faults['answers nonsense']],
  ['its reviews', 'reviews', signs.reviews, faults['is down']],
  ['its reviews', 'reviews', signs.reviews, { body: {} }],
])('%s can be retried when %s fails', async (_what, backEnd, sign, fault) => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: ` /${backEnd}/`, ...fault, times: 1 })
  open(phone)
  fireEvent.press(await retry())
  await screen.findByText(sign)
  expect(screen.queryByText('TENTAR NOVAMENTE')).toBeNull()
})

test.each([
  ['to its category', /^pilo:\/\/navigation\/categoria\//, {}],
  ['home when its place is unknown', /^pilo:\/\/home$/, { status: 404 }],
])('a missing product links %s', async (_where, link, ofPlace) => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: 'product-and-offers-bff', status: 404 })
  await phone.breakBackEnd({ match: ' /slugs/', ...ofPlace })
  open(phone)
  fireEvent.press(await screen.findByText(/^(ver parecidos|ir para o início)$/i))
  await waitFor(() => expect(phone.shell.links).toEqual([expect.stringMatching(link)]))
})

test('after a change of customer, nothing of the previous one is left', async () => {
  const phone = startPhone({ customer: 'ana' })
  open(phone)
  await screen.findByText(signs.customers)
  act(() => phone.shell.logout())
  await waitFor(() => expect(screen.queryByText(signs.customers)).not.toBeOnTheScreen())
  expect(await screen.findByLabelText('CEP')).toHaveProp('value', '')
  expect(phone.shell.storage).not.toHaveProperty(['@cookie:persistentCep'])
  act(() => phone.shell.login('bruno'))
  await screen.findByText(/^Frete para: Rua do Bom Jesus/)
})
