import type { SimulatedShell } from '../../preview/shell'
import { expect, test } from './phone'

test('after a login the home shows the widgets of the customer, and a logout removes them at once', async ({
  phone,
}) => {
  await phone.open('Home', { brand: 'ovra' })
  const { page, front } = phone
  await phone.scrollTo(front.getByText('olá, seja bem-vindo'))
  await front.getByText('entrar', { exact: true }).click()
  await expect(front.getByText('olá, seja bem-vindo')).toBeHidden()
  await phone.scrollTo(front.getByText('Em transporte'))
  await phone.scrollTo(front.getByText('seus favoritos'))

  await page.evaluate(() => (window.shell as SimulatedShell).logout())
  await expect(front.getByText('Em transporte')).toBeHidden()
  await expect(front.getByText('seus favoritos')).toBeHidden()
  await page.evaluate(() => (window.shell as SimulatedShell).login('diego'))
  await phone.scrollTo(front.getByText('você deixou na cesta'), -300)
  await expect(front.getByText('Em transporte')).toBeHidden()
})

test('on the next visit the widgets show from the cache, and a product put into the cart elsewhere joins them', async ({
  phone,
}) => {
  const opening = { brand: 'pilo', customer: 'joana' } as const
  await phone.open('Home', opening)
  const home = phone.page.locator('[data-screen=Home]')
  await phone.scrollTo(home.getByText('Seus pedidos'))
  const isKept = () =>
    phone.page.evaluate(() =>
      ['FLEX_TESSIK_2_CACHE', 'CACHED_CART'].every((key) => key in window.shell.storage),
    )
  await expect.poll(isKept).toBe(true)

  const answers = await Promise.all(
    ['**/pilostra/home**', '**/last-order**', '**/cart-info**'].map((address) => phone.holdBackEnd(address)),
  )
  await phone.open('Home', opening)
  await phone.scrollTo(home.getByText('Seus pedidos'))
  await expect(home.getByText('Você deixou no carrinho')).toBeVisible()
  for (const answer of answers) answer()

  const television = home.getByText(/^Smart TV Orvik Cinema 43/)
  await phone.scrollTo(television)
  await television.click()
  const inCart = phone.page.waitForResponse('**/line')
  await phone.front.getByRole('button', { name: /^comprar$/i }).click()
  await inCart
  await phone.back()
  await expect(television).toHaveCount(2)
})

test('what the customer reads stays in its place when widgets above it arrive late', async ({ phone }) => {
  const answers = await Promise.all(
    ['**/last-order**', '**/cart-info**'].map((address) => phone.holdBackEnd(address)),
  )
  await phone.open('Home', { brand: 'ovra', customer: 'joana' })
  const read = phone.front.getByText('mais vendidos da semana')
  await phone.scrollTo(read, 300)
  await phone.scrollUntil(async () => ((await read.boundingBox())?.y ?? 999) < 150, 50)
  const place = (await read.boundingBox())!.y
  for (const answer of answers) answer()
  await expect(phone.front.getByText('você deixou na cesta')).toBeAttached()
  await expect(phone.front.getByText('seu último pedido')).toBeAttached()
  expect(Math.abs((await read.boundingBox())!.y - place)).toBeLessThan(2)
})
