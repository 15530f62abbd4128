import { expect, test, type Phone } from './phone'

const site = (phone: Phone) => phone.front.frameLocator('iframe')
const frame = (phone: Phone) => phone.front.locator('iframe')

test('from the orders to a market’s page, logged in, and back in three ways', async ({ phone }) => {
  await phone.open('MyAccount', { brand: 'ovra', customer: 'ana' })
  await phone.front.getByText('abrir o mercado').click()
  const market = phone.front.getByText('Jardim Novo Supermercados')
  const page = site(phone)

  await market.click()
  await page.getByRole('link', { name: 'Padaria e frios' }).click()
  await expect(page.getByText('Banana-prata')).toBeHidden()
  await phone.back()
  await expect(page.getByText('Banana-prata')).toBeVisible()
  await phone.back()
  await expect(frame(phone)).toBeHidden()

  await market.click()
  await page.getByRole('link', { name: 'Voltar aos mercados' }).click()
  await expect(frame(phone)).toBeHidden()

  await phone.front.getByText('ajuda', { exact: true }).click()
  await page.getByRole('button', { name: 'Fechar a ajuda' }).click()
  await expect(frame(phone)).toBeHidden()
  await expect(market).toBeVisible()
})

test('the back key goes back inside a page, even while its pictures load', async ({ phone }) => {
  await phone.holdBackEnd('**/pictures/**')
  await phone.open('FennuMarketWebView', {
    brand: 'ovra',
    customer: 'ana',
    props: { deepLink: { path: '/produtos/mercado-aurora/' } },
  })
  const page = site(phone)
  const goods = page.getByText('Banana-prata')
  await page.getByRole('link', { name: 'Padaria e frios' }).click()
  await expect(goods).toBeHidden()
  await phone.back()
  await expect(goods).toBeVisible()
})

test('a purchase is paid at another site, whose messages the app ignores', async ({ phone }) => {
  await phone.open('FennuMarketWebView', {
    brand: 'ovra',
    customer: 'ana',
    props: { deepLink: { path: '/produtos/mercado-aurora/', query: 'utm_source=app' } },
  })
  const page = site(phone)
  await page.getByRole('button', { name: 'Adicionar Arroz-agulhinha tipo 1' }).click()
  const cart = page.getByRole('link', { name: 'Ver carrinho' })
  await expect(cart).toBeVisible()
  const release = await phone.holdBackEnd('**/carrinho/*/itens')
  await page.getByRole('button', { name: 'Adicionar Sabão líquido' }).click()
  await cart.click()
  release()
  await page.getByRole('button', { name: 'Finalizar compra' }).click()
  // The bank's page asks for its window to be closed. The app ignores that, so the market's page stays.
  await page.getByRole('link', { name: 'Cancelar' }).click()
  await page.getByRole('button', { name: 'Finalizar compra' }).click()
  await page.getByRole('link', { name: 'Pagar com Pix' }).click()
  await expect(page.getByText('Pedido confirmado!')).toBeVisible()

  const told = async () =>
    (await phone.calls()).flatMap(({ operation, args }) =>
      /OnFacebook|closeShell/.test(operation) ? [[operation, ...args.slice(0, -1)]] : [],
    )
  await expect.poll(told).toEqual([
    ['logEventWithValueOnFacebook', 'fb_mobile_add_to_cart', 28.9],
    ['logEventWithValueOnFacebook', 'StartTrial', 28.9],
    ['logEventWithValueOnFacebook', 'fb_mobile_add_to_cart', 34.9],
    ['logEventWithValueOnFacebook', 'StartTrial', 34.9],
    ['logPurchaseOnFacebook', 63.8],
    ['logEventWithValueOnFacebook', 'Subscribe', 63.8],
  ])
  const atBank = (await phone.requests()).filter(({ path }) => path.startsWith('/grocery-bank'))
  expect(atBank).toHaveLength(2)
  expect(JSON.stringify(atBank)).not.toContain('mercado-7001')
})
