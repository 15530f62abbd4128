/*
 * Opens products on a simulated phone, presses what a customer would press and compares the texts
 * on screen and the lines in the shell's cart. Most cases go through one helper that picks a
 * sample and a SKU; those that depend on a certain colour or voltage open the page directly. The
 * last test calls buttonLook without rendering and checks how brand and kind of sale set its text
 * and icon.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { findProduct } from '../../../backends/catalogue/products'
import { sampleProducts, type SampleKind } from '../../../backends/catalogue/samples'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import type { BrandKey } from '../../core/brand'
import { buttonLook } from '../purchase/buttonLook'

type Opening = PhoneOptions & { feature?: object; query?: object; isLeft?: boolean }
/** Opens a sample product with its first SKU in stock chosen, or the first out of stock with `isLeft: false`. */
function open(kind: SampleKind, { feature, query = {}, isLeft = true, ...options }: Opening = {}) {
  const phone = startPhone(options)
  const id = sampleProducts[kind]
  const skus = findProduct(id)?.variations ?? []
  // The comparison with zero comes first, so stock 3 gives true and matches isLeft true. If no SKU
  // matches, as when everything is sold out, the first one is taken; the product must have at
  // least one.
  const { sku } = skus.find(({ stock }) => stock > 0 === isLeft) ?? skus[0]!
  phone.open('ProductPage', { id, skuId: sku, deepLink: { queryParams: query }, configs: { feature } })
  // The cart is read through a function, so each call sees what it holds at that moment.
  return { ...phone, id, sku, bought: () => phone.shell.cart }
}
/**
 * Waits for the text to appear before pressing, so a test can press right after opening the page
 * or a dialog.
 */
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByText(name))

test.each<[string, SampleKind, Opening, string | RegExp]>([
  ['one on sale', 'plain', {}, 'COMPRAR'],
  ['one from abroad', 'international', {}, 'COMPRAR'],
  ['one sold out', 'soldOut', {}, 'Ops! Já vendemos o estoque'],
  ['one sold only in stores', 'storesOnly', {}, 'RETIRAR OU RECEBER HOJE!'],
  ['one for subscribers', 'subscribersOnly', {}, 'SEJA DORER'],
  ['one for a subscriber', 'subscribersOnly', { customer: 'ana' }, 'COMPRAR'],
  ['the last ones', 'fewLeft', {}, /^Corra! Temos apenas \d no estoque$/],
])('offers %s', async (_case, kind, opening, text) => {
  open(kind, opening)
  expect(await screen.findByText(text)).toBeTruthy()
})

test('a double tap on the buy button puts the product into the cart once', async () => {
  const query = { showContinueShoppingModal: 'true' }
  const { id, sku, bought } = open('plain', { customer: 'ana', query })
  const button = await screen.findByText('COMPRAR')
  fireEvent.press(button)
  // The same element is pressed again with no wait between, so the second tap comes before the
  // page has had time to settle.
  fireEvent.press(button)
  const { salesPrice } = bought()[0]!
  // The first price on screen must be the one sent to the cart, so the customer pays what was
  // shown.
  expect(screen.getAllByText(/^R\$\s[\d.]+,\d\d$/)[0]).toHaveTextContent(money(salesPrice))
  expect(bought()).toEqual([
    {
      productId: id,
      sku,
      seller: '41820937000152',
      salesPrice: expect.any(Number) as number,
      condition: 'NEW',
      cartLineProps: {
        buyboxToken: `smart-buybox-${id}`,
        pricingId: expect.stringMatching(/^preco-/) as string,
      },
      origin: 'PDP',
      sellerStoreId: null,
      preferredFreightOptionId: null,
      showContinueShoppingModal: true,
    },
  ])
})
/**
 * The locale puts a non-breaking space after the currency sign, which is replaced to match the
 * plain text compared above: 1234.5 gives "R$ 1.234,50".
 */
const money = (price = 0) =>
  price.toLocaleString('pt-BR', { style: 'currency', currency: 'BRL' }).replace(/\s/g, ' ')

test('a product sold only in stores shows the price and payment plans of the chosen colour', async () => {
  // Uses a fixed SKU because the test names its exact price and those of the other colours.
  startPhone().open('ProductPage', { id: '1296301', skuId: '129630120' })
  expect((await screen.findAllByText('R$ 560,90')).length).toBeGreaterThan(0)
  await press(/^formas de pagamento$/i)
  expect(screen.getAllByText(/R\$ 560,90 em \d+x/).length).toBeGreaterThan(0)
  // The other colours' prices, with and without the discount for paying at once.
  expect(screen.queryByText(/509,99|484,49/)).toBeNull()
})

test('a product sold only in stores can’t be bought before the voltage is chosen', async () => {
  startPhone().open('ProductPage', {
    id: sampleProducts.coloursAndVoltages,
    deepLink: { queryParams: { cor: 'Branco' } },
  })
  // The query chooses the colour and leaves the voltage open, so the page asks for an option and
  // shows the ordinary button in place of the one for stores.
  expect(await screen.findByText(/Selecione uma opção/)).toBeTruthy()
  expect(await screen.findByText('COMPRAR')).toBeTruthy()
  expect(screen.queryByText('RETIRAR OU RECEBER HOJE!')).not.toBeOnTheScreen()
})

test('asks for confirmation before a used product goes into the cart', async () => {
  const { bought } = open('used')
  await press('COMPRAR')
  expect(await screen.findByText('Esse produto é usado')).toBeTruthy()
  // Refusing first and pressing again shows that a refusal leaves the product buyable and the
  // question is asked anew.
  await press('NÃO, ALTERAR')
  await press('COMPRAR')
  // The clock is replaced just before the confirmation, so the delay that follows it runs on fake
  // time.
  jest.useFakeTimers()
  try {
    fireEvent.press(screen.getByText('SIM, QUERO'))
    // Nothing is in the cart right after the answer; the product gets there within the next
    // second.
    expect(bought()).toHaveLength(0)
    act(() => jest.advanceTimersByTime(1000))
    expect(bought()).toMatchObject([{ condition: 'USED' }])
  } finally {
    // Restored even when an expectation fails, or later tests would wait on a clock that stands
    // still.
    jest.useRealTimers()
  }
})

test('asks to confirm the chosen variation while the switch is on', async () => {
  open('colours', { feature: { confirmSelection: 'true' } })
  await press('COMPRAR')
  expect(await screen.findByText(/^O produto escolhido foi: \S/)).toBeTruthy()
})

test('a combination that nobody sells is shown as unavailable', async () => {
  // Picks a SKU without stock, so the page opens on a combination that can't be bought.
  open('colourSoldOut', { isLeft: false })
  expect(await screen.findByText(/^O produto "Cor .+" está indisponível no momento\.$/)).toBeTruthy()
})

test('a subscriber-only product goes into the cart with the subscription', async () => {
  const { id, bought } = open('subscribersOnly')
  await press('SEJA DORER')
  expect(bought()).toMatchObject([{ productId: id, isExclusivePrime: true, origin: 'PDP' }])
  // The key must be absent altogether; an ordinary purchase sends it as null.
  expect(bought()[0]).not.toHaveProperty('sellerStoreId')
})

test('a customer who claims to subscribe is told when the account doesn’t', async () => {
  // This customer is signed in without the subscription, unlike the one for whom the table above
  // expects the ordinary buy button.
  open('subscribersOnly', { customer: 'bruno' })
  await press('já sou cliente prime')
  expect(await screen.findByText('Esta conta ainda não tem a assinatura prime.')).toBeTruthy()
})

const [online, ofStores, fromAbroad] = [
  { isOfStores: false, isInternational: false },
  { isOfStores: true, isInternational: false },
  { isOfStores: false, isInternational: true },
]
// The last column is the icon's image. Where it is undefined, the look must have no icon for that
// brand and sale.
test.each<[BrandKey, typeof online, string, string?]>([
  ['pilo', online, 'comprar', 'icon-basket'],
  ['pilo', ofStores, 'Retirar ou receber hoje!', undefined],
  ['ovra', ofStores, 'pegar ou receber hoje', undefined],
  ['teka', fromAbroad, 'comprar', 'icon-airplane'],
  ['vrun', fromAbroad, 'comprar', undefined],
])('the buy button of %s with %o', (brand, sale, value, image) => {
  expect(buttonLook(brand, sale)).toMatchObject({ value, icon: image && { image } })
})
