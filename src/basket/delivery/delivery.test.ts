import { waitFor } from '@testing-library/react-native'
import { openBasketStore } from '../../../testing/basketStore'
import { fetchFreightsFromAddresses } from '../services/addressFreights'
import { loadAppDomain } from '../services/loadAppDomain'
import { basketStore } from '../store/basketStore'
import { getSelectedOrDefaultFreightOption } from '../store/freightSelectors'
import { getAddresses, getSelectedAddressIndex } from './carouselAddresses'
import { getFreightOptions, typedCepProblem } from './freightScreenSelectors'
import { setFreightToTheSelectedAddress } from './selectAddress'
import { submitCep } from './submitCep'

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

const state = () => basketStore.getState()
const cents = (reais = 0) => Math.round(reais * 100)
const television = '129200300'

/** Waits until the total is that of the cart plus its delivery. */
const expectSum = () =>
  waitFor(() => {
    const { cart, summary } = state().basketDomain
    const { price } = getSelectedOrDefaultFreightOption(state())
    expect(summary.status).toBe('FULFILLED')
    expect(cents(summary.data?.total)).toBe(cents(cart.data?.total) + cents(price))
  })

async function openVisitorsBasket(product: { sku: string; seller?: string } = { sku: television }) {
  const phone = openBasketStore()
  await phone.shell.addToCart(product)
  phone.shell.location = null
  await loadAppDomain()
  return phone
}
test('of two typed postal codes the latest wins, even if the first is answered last', async () => {
  const phone = await openVisitorsBasket()
  await phone.breakBackEnd({ match: 'zipCode=80020010', delay: 80, times: 1 })
  await Promise.all([submitCep('80020010'), submitCep('01310100')])
  expect(state().freightDomain.cepInputFreightOptions.data?.cep).toBe('01310100')
  expect(state().freightDomain.selectedFreight.data?.cep).toBe('01310100')
  await expectSum()
})

test.each([
  ['99999999', { sku: television }, 'CEP não encontrado, digite um CEP válido.'],
  [
    '69301110',
    { sku: '129601000', seller: '11222333000144' },
    'Produtos não entregues em sua região, escolha outro CEP.',
  ],
])('the reason why there is no delivery to %s', async (cep, product, message) => {
  await openVisitorsBasket(product)
  await submitCep(cep)
  expect(typedCepProblem(state())?.message).toBe(message)
})

test.each([
  ['does not exist', '99999999', {}],
  [
    'is out of reach',
    '80020010',
    { status: 422, body: { freight: { result: { errorCode: 'CANT_DELIVER' } } } },
  ],
  ['has no delivery options', '80020010', { body: { freight: { result: { options: [] } } } }],
  ['gets an error', '80020010', { status: 503 }],
  ['is answered by a maintenance page', '80020010', { body: '<html></html>' }],
])('a postal code that %s does not change the place of the delivery', async (_case, cep, fault) => {
  const phone = await openVisitorsBasket()
  await submitCep('01310100')
  await expectSum()
  const { freight, freightDomain } = state()
  await phone.breakBackEnd({ match: 'zipCode=80020010', ...fault })
  await submitCep(cep)
  await expectSum()
  expect(state().freight).toEqual(freight)
  expect(state().freightDomain.selectedFreight).toEqual(freightDomain.selectedFreight)
  expect(phone.shell.location).toMatchObject({ cep: '01310100' })
  expect(typedCepProblem(state())).toBeDefined()
})

test.each([
  ['refuses', { status: 422, body: { freight: { result: { errorCode: 'CANT_DELIVER' } } } }],
  ['fails to check', { status: 503 }],
])('an address that the back end %s is not selected', async (_case, fault) => {
  const phone = openBasketStore({ customer: 'diego' })
  await loadAppDomain()
  const { freight } = state()
  await phone.breakBackEnd({ match: 'get-freight-from', ...fault })
  expect(await setFreightToTheSelectedAddress('d6')).toBe(false)
  expect(state().freight).toEqual(freight)
  await expectSum()
})

test.each([
  ['an address whose record fails to load', ['d6'], { match: '/address/d6', status: 503 }],
  ['an address out of reach', ['d6'], { match: 'zipCode=13280000', status: 422 }],
  [
    'two such addresses, one right after the other,',
    ['d6', 'd2'],
    { match: 'get-freight-from', status: 422 },
  ],
])('choosing %s keeps the options of a typed postal code', async (_case, ids, fault) => {
  const phone = openBasketStore({ customer: 'diego' })
  await loadAppDomain()
  await submitCep('01310100')
  const { cepInputFreightOptions } = state().freightDomain
  expect(cepInputFreightOptions.data?.options).not.toHaveLength(0)
  await phone.breakBackEnd(fault)
  await Promise.allSettled(ids.map(setFreightToTheSelectedAddress))
  expect(state().freightDomain.cepInputFreightOptions).toEqual(cepInputFreightOptions)
  await expectSum()
})

test('a chosen address brings its own delivery, even if its quote was not loaded before', async () => {
  openBasketStore({ customer: 'diego' })
  await loadAppDomain()
  await fetchFreightsFromAddresses(4)
  expect(getAddresses(state())).toHaveLength(5)
  await setFreightToTheSelectedAddress('d6')
  expect(getSelectedAddressIndex(state())).toBe(4)
  expect(state().freightDomain.selectedFreight.data?.cep).toBe('13280000')
  expect(getFreightOptions(state())).not.toHaveLength(0)
  await expectSum()
})

test('an address that is chosen while the quotes are reloaded costs what the changed cart costs', async () => {
  const phone = openBasketStore({ customer: 'diego' })
  await loadAppDomain()
  await fetchFreightsFromAddresses()
  await phone.shell.addToCart({ sku: television })
  const reloaded = fetchFreightsFromAddresses()
  await setFreightToTheSelectedAddress('d2')
  await reloaded
  const { selectedFreight, freightsForAddresses } = state().freightDomain
  const own = freightsForAddresses.data?.find(({ addressId }) => addressId === 'd2')
  expect(selectedFreight.data?.options).toEqual(own?.options)
})

test('of two chosen addresses the latest wins, even if the first takes longer to load', async () => {
  const phone = openBasketStore({ customer: 'diego' })
  await loadAppDomain()
  const answer = phone.holdBackEnd('/address/d6')
  const first = setFreightToTheSelectedAddress('d6')
  expect(await setFreightToTheSelectedAddress('d2')).toBe(true)
  answer()
  expect(await first).toBe(false)
  expect(state().freight.selectedAddress?.id).toBe('d2')
  await expectSum()
})

test("addresses that are still loading never reach the next customer's basket", async () => {
  const phone = openBasketStore({ customer: 'diego' })
  const answer = phone.holdBackEnd('/address')
  const former = fetchFreightsFromAddresses()
  await waitFor(async () => expect(await phone.requests()).toHaveLength(1))
  phone.shell.login('bruno')
  answer()
  await former
  expect(state().freightDomain.addresses.data).toBeNull()
  expect(state().freightDomain.freightsForAddresses.data).toBeNull()
})

test("a late answer about a former customer doesn't replace the current one", async () => {
  const phone = openBasketStore({ customer: 'diego' })
  await loadAppDomain()
  const { id } = state().customer
  const answer = phone.holdBackEnd(`/customer/${id}`)
  await submitCep('01310100')
  phone.shell.login('bruno')
  await loadAppDomain()
  answer()
  await phone.settled()
  expect(state().customer.id).not.toBe(id)
})
