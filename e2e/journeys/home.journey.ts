import type { SimulatedShell } from '../../preview/shell'
import { expect, test } from './phone'

test('the home opens at once on a second visit, and its links lead to other screens and back', async ({
  phone,
}) => {
  await phone.open('Home')
  const home = phone.page.locator('[data-screen=Home]')
  const shortcut = home.getByText('Cartão', { exact: true })
  await expect(shortcut).toBeVisible()
  await expect.poll(() => phone.page.evaluate(() => 'FLEX_TESSIK_2_CACHE' in window.shell.storage)).toBe(true)

  // The second visit: the back end answers only after the home has shown.
  const answer = await phone.holdBackEnd('**/pilostra/home**')
  await phone.open('Home')
  await expect(shortcut).toBeVisible()
  answer()
  await shortcut.click()
  await expect.poll(phone.links).toEqual(['pilo://navigation/hotsite/cartao'])
  await expect(phone.front.getByText('Peça pelo app e receba a resposta na hora.')).toBeVisible()
  await expect(phone.front.locator('.bar')).toHaveText('O cartão da casa')
  await phone.front.getByRole('button', { name: 'Voltar' }).click()

  await phone.scrollTo(home.getByText('Mais vendidos da semana'))
  await home
    .getByText(/^Smart TV/)
    .first()
    .click()
  await expect.poll(phone.links).toContainEqual(expect.stringMatching(/^pilo:\/\/produto\/\d+/))
  await phone.back()

  await home.getByRole('button', { name: 'Minha Conta' }).click()
  await expect.poll(async () => (await phone.links()).at(-1)).toBe('pilo://account?title=Minha%20Conta')
})

for (const brand of ['ovra', 'teka', 'vrun']) {
  test(`the home of ${brand} scrolls to its end`, async ({ phone }) => {
    await phone.open('Home', { brand })
    await phone.scrollTo(phone.front.getByText(/mais vendidos da semana/i))
    await phone.scrollTo(phone.front.getByText('Ver mais'))
  })
}

test('the last row of the home can be read: the account button floats below its end', async ({ phone }) => {
  const text = (textContent: string) => ({ component: { type: 'zemba-text', textContent } })
  const body = {
    contenttop1: { position: 'contenttop1', ...text('Olá') },
    contentbottom1: { position: 'contentbottom1', ...text('Leia tudo. '.repeat(300)) },
  }
  await phone.breakBackEnd({ match: 'pilostra/home', body })
  await phone.open('Home', { props: { configs: { enabled_features: 'accountBadge' } } })
  const row = phone.front.getByText(/^Leia tudo/)
  await expect(row).toBeVisible()
  await phone.scrollUntil(async () => {
    const [last, button] = [
      await row.boundingBox(),
      await phone.front.getByRole('button', { name: 'Minha Conta' }).boundingBox(),
    ]
    return Boolean(last && button && last.y + last.height <= button.y)
  })
})

test('without the back end the home says so, and loads on retry', async ({ phone }) => {
  await phone.breakBackEnd({ match: 'pilostra/home', status: 503, times: 1 })
  await phone.open('Home')
  await expect(phone.front.getByText('Falha na conexão!')).toBeVisible()
  await phone.front.getByRole('button', { name: 'tentar novamente' }).click()
  await expect(phone.front.getByText('Cartão', { exact: true })).toBeVisible()
})

test('without a connection the home shows its cached content, and pictures load once there is one', async ({
  phone,
}) => {
  await phone.open('Home')
  await expect(phone.front.getByText('Cartão', { exact: true })).toBeVisible()
  await expect.poll(() => phone.page.evaluate(() => 'FLEX_TESSIK_2_CACHE' in window.shell.storage)).toBe(true)
  // Without this, pictures from the browser's cache would hide that they can't be loaded.
  await phone.page.route('**/pictures/**', (route) => route.abort())
  await phone.page.context().setOffline(true)
  await phone.page.evaluate(() => (window.shell as unknown as SimulatedShell).open('Home'))
  await expect(phone.front.getByText('Oops, parece que você está sem internet :(')).toBeVisible()
  await expect(phone.front.getByText('Cartão', { exact: true })).toBeVisible()

  await phone.page.unroute('**/pictures/**')
  const picture = phone.page.waitForResponse('**/pictures/**')
  await phone.page.context().setOffline(false)
  await expect(phone.front.getByText('Oops, parece que você está sem internet :(')).toBeHidden()
  await picture
})

test('greets a new customer with a coupon, once', async ({ phone }) => {
  const openHome = () =>
    phone.page.evaluate(() => {
      const shell = window.shell as unknown as SimulatedShell
      shell.firstLaunch = true
      shell.open('Home')
    })
  await phone.open('Menu')
  await expect(phone.front.getByText('Destaques')).toBeVisible()
  await openHome()
  await phone.page.getByRole('dialog').getByText('copiar código').click()
  await expect(phone.page.getByText('copiar código')).toBeHidden()
  expect(await phone.page.evaluate(() => window.shell.clipboard)).toBe('CHEGUEI30')
  await openHome()
  await expect(phone.front.getByText('Cartão', { exact: true })).toBeVisible()
  await expect(phone.page.getByText('copiar código')).toBeHidden()
})

test('a swipe back at the start of a row stays in the app', async ({ phone }) => {
  await phone.open('Home')
  const row = (await phone.page.getByText('Cartão', { exact: true }).boundingBox())!
  const touch = await phone.page.context().newCDPSession(phone.page)
  const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints })
  await move('touchStart', { x: 60, y: row.y })
  for (const x of [90, 130, 170, 210, 250, 290, 330]) await move('touchMove', { x, y: row.y })
  await move('touchEnd')
  // Time for the browser to leave the page, if it takes the swipe for its own.
  await phone.page.waitForTimeout(500)
  await expect(phone.front.getByText('Cartão', { exact: true })).toBeVisible()
})
