import { expect, test, type Phone } from './phone'

const site = (phone: Phone) => phone.front.frameLocator('iframe')
const frame = (phone: Phone) => phone.front.locator('iframe')
/** The back key follows the site's own steps once a page is there with all its pictures. */
const isLoaded = (phone: Phone) =>
  expect
    .poll(() =>
      site(phone)
        .locator('html')
        .evaluate(() => document.readyState),
    )
    .toBe('complete')

test('from the orders to a market’s page, logged in, and back in three ways', async ({ phone }) => {
  await phone.open('MyAccount', { brand: 'ovra', customer: 'ana' })
  await phone.front.getByText('abrir o mercado').click()
  const market = phone.front.getByText('Jardim Novo Supermercados')
  const page = site(phone)

  await market.click()
  await page.getByRole('link', { name: 'Padaria e frios' }).click()
  await expect(page.getByText('Queijo minas padrão')).toBeVisible()
  await isLoaded(phone)
  await phone.back()
  await expect(page.getByText('Banana-prata')).toBeVisible()
  await isLoaded(phone)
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

test('a purchase is paid at another site, which is shown but not heard', async ({ phone }) => {
  await phone.open('FennuMarketWebView', {
    brand: 'ovra',
    customer: 'ana',
    props: { deepLink: { path: '/produtos/mercado-aurora/', query: 'utm_source=app' } },
  })
  const page = site(phone)
  // The cart belongs to the page that stays, with all that it loads.
  await expect(page.getByRole('button', { name: 'Adicionar Sabão líquido' })).toBeVisible()
  await phone.page.waitForLoadState('networkidle')
  await page.getByRole('button', { name: 'Adicionar Arroz-agulhinha tipo 1' }).click()
  await expect(page.getByText('Arroz-agulhinha tipo 1 no carrinho')).toBeVisible()
  await page.getByRole('button', { name: 'Adicionar Sabão líquido' }).click()
  await page.getByRole('link', { name: 'Ver carrinho' }).click()
  await page.getByRole('button', { name: 'Finalizar compra' }).click()
  // The bank asks for its window to be closed; the market's stays.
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
