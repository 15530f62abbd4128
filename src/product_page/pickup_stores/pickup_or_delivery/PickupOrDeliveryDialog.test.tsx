import { fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native'
import { findProduct } from '../../../../backends/catalogue/products'
import { sampleProducts } from '../../../../backends/catalogue/samples'
import { startPhone } from '../../../../testing/phone'

const id = sampleProducts.storesOnly
const sku = findProduct(id)?.variations.find(({ stock }) => stock > 0)?.sku
const feature = { shipFromStore: 'true', sfsFreightName: 'CONVENTIONAL' }

/** Opens the dialog by the buy button of a product sold only in stores. */
async function open(cep?: string, props: object = { feature }) {
  const phone = startPhone({ customer: 'ana' })
  if (cep) phone.shell.storage['@cookie:persistentCep'] = cep
  phone.open('ProductPage', { id, skuId: sku, configs: props })
  fireEvent.press(await screen.findByText('RETIRAR OU RECEBER HOJE!'))
  const field = await screen.findByPlaceholderText('_____-___')
  return { ...phone, type: (text: string) => fireEvent.changeText(field, text) }
}

test('a double tap on a store buys the product there once', async () => {
  const { shell, type } = await open()
  type('01310-10')
  type('01310-100')
  expect(await screen.findByText(/^\d lojas encontradas:$/)).toBeTruthy()
  const [store] = screen.getAllByText(/^retire hoje/)
  fireEvent.press(store!)
  fireEvent.press(store!)
  expect(shell.cart).toEqual([
    expect.objectContaining({
      productId: id,
      sku,
      sellerStoreId: expect.any(String) as string,
      preferredFreightOptionId: 'PICK_UP_IN_STORE',
      origin: 'PDP',
    }),
  ])
  await waitForElementToBeRemoved(() => screen.queryByText(/lojas encontradas/))
})

test('buys the product for delivery from a store, also to a corrected postal code', async () => {
  const { shell, type } = await open()
  type('01310-100')
  fireEvent.press(await screen.findByText('receba em casa'))
  type('01304-001')
  expect(await screen.findByText(/São Paulo - SP - CEP: 01304001$/)).toBeTruthy()
  expect(screen.getByText(/^receba hoje · frete /)).toBeTruthy()
  fireEvent.press(screen.getByText('COMPRAR E RECEBER HOJE'))
  expect(shell.cart).toMatchObject([{ preferredFreightOptionId: 'EXPRESS' }])
})

test('tells when a postal code is invalid or has no store nearby', async () => {
  const { breakBackEnd, type } = await open()
  await breakBackEnd({ match: 'store-capacity', body: { stores: [] } })
  type('20040-002')
  expect(await screen.findByText(/^A loja mais próxima de você não possui estoque/)).toBeTruthy()
  type('99999-999')
  expect(await screen.findByText(/^CEP inválido\./)).toBeTruthy()
})

test('an outage can be retried', async () => {
  const { breakBackEnd, type } = await open()
  await breakBackEnd({ match: 'store-capacity', status: 503, times: 1 })
  await breakBackEnd({ match: 'freight/', status: 503, times: 1 })
  type('01304-001')
  fireEvent.press(await screen.findByText('Tentar novamente'))
  expect(await screen.findByText(/^\d lojas encontradas:$/)).toBeTruthy()
})
