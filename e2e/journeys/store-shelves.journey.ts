/*
 * Fills baskets from the shelves of a store and checks that store, basket and back end agree on
 * what is in them. The cells of two products, soap and coffee, are the handles for most steps, and
 * the amount still missing from the minimum shows whether each press was counted. Other tests
 * search the shelves, let a change or a further page fail, and switch the customer. Where the back
 * end is broken or held back, this is done just before the press that it should affect.
 */
import { expect, test, type Phone } from './phone'

const soap = 'Lava-Roupas Líquido Brilhar Coco 3L - Azul'
const coffee = 'Café Serra Alta Descafeinado 250g'

/** The part of a product's cell beside its picture. A product that is there twice is taken from its shelf. */
const cellOf = ({ front }: Phone, name: string) => front.getByText(name).first().locator('..')

/**
 * Opens a store directly, with the same two ids that a link would carry. Tests that need a
 * customer add one to the result.
 */
const opening = (storeId = '501', sellerId = '52931048000173') => ({
  brand: 'ovra',
  props: { deepLink: { queryParams: { storeId, sellerId } } },
})

test('a visitor fills a basket from the shelves, finds it in the cart, and sees what he changed there', async ({
  phone,
}) => {
  await phone.open('KELMStore', opening())
  const { front, page } = phone
  await cellOf(phone, soap).getByText('adicionar').click()
  const notice = page.getByRole('dialog')
  await expect(notice).toContainText('valor mínimo de R$ 50,00')
  await notice.getByText('adicionar mais produtos').click()
  // One soap costs R$ 17,00, which leaves 33,00 of the minimum of 50,00. A second soap and a
  // coffee for 14,00 make 48,00, hence the 2,00 missing further down.
  await expect(front.getByText('faltam R$ 33,00')).toBeVisible()

  // The whole area of the button reacts, not only its icon.
  await cellOf(phone, soap)
    .getByLabel('aumentar')
    .click({ position: { x: 4, y: 42 } })
  await cellOf(phone, coffee).getByText('adicionar').click()
  await expect(front.getByText('faltam R$ 2,00')).toBeVisible()
  await front.getByText('ver cesta').click()
  await expect(front.getByText(coffee)).toBeVisible()
  // Only the soap is there twice, so this finds its amount. Three soaps and the coffee make 51,00
  // + 14,00 = 65,00.
  await front.getByLabel(/^2 un/).click()
  await page.getByText('3 unidades', { exact: true }).click()
  await expect(front.getByText('R$ 65,00').first()).toBeVisible()

  await phone.back()
  await expect(front.getByText('valor mínimo atingido :)')).toBeVisible()
  // The store was opened before the change in the cart, so its cell has to take over the new
  // amount.
  await expect(cellOf(phone, soap).getByLabel('3 na cesta')).toBeVisible()
})

test('searches a store and one of its shelves, and retries a further page that failed', async ({ phone }) => {
  await phone.open('KELMStore', { ...opening(), customer: 'ana' })
  const { front } = phone
  const field = front.getByPlaceholder('busque aqui o produto desejado')
  await phone.scrollTo(field)
  await field.fill('unicórnio')
  await field.press('Enter')
  await expect(front.getByText('Nenhum resultado encontrado')).toBeVisible()
  await field.fill('pelúcia')
  await field.press('Enter')
  await expect(front.getByText(/^Pelúcia/).first()).toBeVisible()

  // Set before the search is cleared, because the shelves load again then and the further page
  // could otherwise arrive unharmed.
  await phone.breakBackEnd({ match: 'offset=24', status: 500, times: 1 })
  await front.getByLabel('Limpar').click()
  await phone.scrollTo(front.getByText('Não foi possível carregar o restante.'), 1200)
  await front.getByText('tentar novamente').click()
  await expect(front.getByText('Não foi possível carregar o restante.')).toBeHidden()

  await phone.scrollTo(front.getByText('ver todos os cafés'), -3000)
  await front.getByText('ver todos os cafés').click()
  // The field of the whole store is still in the document below, so the shelf's own one is the
  // last.
  const ownField = field.last()
  // Typed without the accent, yet it has to find products written with it.
  await ownField.fill('capsulas')
  await ownField.press('Enter')
  await expect(front.getByText(/Cápsulas/).last()).toBeVisible()
})

test('a failed change of the basket shows a notice, and another customer sees nothing of the basket', async ({
  phone,
}) => {
  await phone.open('KELMStore', { ...opening(), customer: 'ana' })
  const { front, page } = phone
  await cellOf(phone, coffee).getByText('adicionar').click()
  await page.getByRole('dialog').getByText('adicionar mais produtos').click()
  // The first coffee is already in the basket, so there is an amount to fall back to: the failed
  // press has to leave 1 unit and R$ 14,00, not 2 and 28,00.
  await phone.breakBackEnd({ match: '/line', status: 500 })
  await cellOf(phone, coffee).getByLabel('aumentar').click()
  const alert = page.getByRole('dialog').filter({ hasText: 'falha ao adicionar item' })
  await alert.getByText('ok').click()
  await expect(cellOf(phone, coffee).getByLabel('1 na cesta')).toBeVisible()
  await expect(front.getByText('R$ 14,00').last()).toBeVisible()

  await phone.appeared()
  await phone.changeCustomer('bruno')
  // The button to add stands where the amount was, so nothing of the previous customer's basket is
  // left.
  await expect(cellOf(phone, coffee).getByText('adicionar')).toBeVisible()
  await expect(front.getByText('ver cesta')).toBeHidden()
})

test('a basket below the minimum of its store leads to that store', async ({ phone }) => {
  await phone.open('Basket', { brand: 'ovra', customer: 'heitor' })
  await phone.front.getByText('adicionar mais produtos').click()
  // The same words are on the basket's button and in the dialog it opens, so the search is limited
  // to the dialog.
  await phone.page.getByRole('dialog').getByText('adicionar mais produtos').click()
  await expect(phone.front.locator('header')).toContainText('Loja Augusta')
  await expect(phone.front.getByText('faltam R$ 10,00')).toBeVisible()
})

test('everything that is added in a store, up to the last press, is in its basket and counts for the minimum', async ({
  phone,
}) => {
  await phone.open('Basket', { brand: 'ovra', customer: 'iara' })
  const { front } = phone
  await front.getByText('ver todas').click()
  await front.getByText('adicionar mais produtos').click()
  await expect(phone.front.locator('header')).toContainText('Loja Pinheiros')
  await cellOf(phone, coffee).getByText('adicionar').click()
  await expect(cellOf(phone, coffee).getByLabel('1 na cesta')).toBeVisible()
  // Keeps the adding of the soap open while the basket is asked for. The button has to show that
  // it is busy and wait, or the basket would open without the soap.
  const release = await phone.holdBackEnd('**/line*')
  await cellOf(phone, soap).getByText('adicionar').click()
  await front.getByText('ver cesta').click()
  await expect(front.getByRole('button', { name: 'ver cesta' })).toHaveAttribute('aria-busy', 'true')
  release()
  await expect(front.getByText(soap)).toBeVisible()
  await expect(front.getByText(coffee)).toBeVisible()
  // The book isn't added in this test: it was in the basket before and has to stay there.
  await expect(front.getByText(/^Livro A Casa do Farol/)).toBeVisible()
  await expect(front.getByText('valor mínimo atingido :)')).toBeVisible()
})
