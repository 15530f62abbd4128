import { expect, test } from './phone'

test('a device page uses the time, the customer and the world in its address', async ({ phone: { page } }, {
  testId,
}) => {
  const open = async (world: string) => {
    const now = '2026-12-17T20:30:00+00:00'
    await page.goto(`/device?brand=vrun&screen=Inbox&customer=bruno&world=${testId}-${world}&now=${now}`)
    await expect(page.getByText('Você ainda não tem mensagens!')).toBeVisible()
  }
  const storedNote = () => page.evaluate(() => window.shell.storage.note)
  await open('one')
  expect(await page.evaluate(() => new Date().toISOString())).toMatch(/^2026-12-17T20:3/)
  await page.evaluate(() => (window.shell.storage.note = 'guardada'))
  await open('two')
  expect(await storedNote()).toBeUndefined()
  await open('one')
  expect(await storedNote()).toBe('guardada')
})

test('the mouse drags a row of slides as a finger does, without pressing any of them', async ({ phone }) => {
  await phone.open('Wishlist', { customer: 'clara' })
  const title = phone.front.getByText(/precinho ainda melhor/)
  await expect(title).toBeVisible()
  const { y, height } = (await title.boundingBox())!
  const middle = y + height + 60
  const shown = () =>
    phone.page.evaluate(
      (place) => document.elementFromPoint(200, place)?.closest('button')?.textContent,
      middle,
    )
  const first = await shown()
  await phone.drag([250, middle], [60, middle])
  await expect.poll(shown).not.toBe(first)
  expect(await phone.links()).toEqual([])
  await phone.page.mouse.click(200, middle)
  await expect.poll(phone.links).toHaveLength(1)
})

test('the focus stays on the screen in front', async ({ phone }) => {
  await phone.open('Wishlist', { customer: 'clara' })
  await phone.appeared()
  await phone.openLink('pilo://inbox')
  await phone.appeared()
  const focused = phone.page.locator(':focus')
  for (let press = 0; press < 6; press++) {
    await phone.page.keyboard.press('Tab')
    await expect(phone.page.locator('.screen:not(:last-child)').locator(focused)).toHaveCount(0)
  }
  await phone.back()
  await phone.appeared()
  await phone.page.keyboard.press('Tab')
  await expect(phone.front.locator(focused)).toHaveCount(1)
})

test('the second of two quick taps presses nothing on the screen that the first has opened', async ({
  phone,
}) => {
  await phone.open('Wishlist', { customer: 'ana' })
  const product = phone.front.getByText(/^Smartphone Zelmo Nova 12 64GB/).first()
  await expect(product).toBeVisible()
  await phone.appeared()
  // In the list this is the bottom of the product's row; on the product's page it is the choice of colours.
  const place = [48, 400] as [number, number]
  const start = Date.now() / 1000
  await phone.tap(place, start)

  const colour = phone.front.getByText(/^Cor:/)
  await expect(colour).toHaveText('Cor: Preto')
  await phone.appeared()
  await phone.tap(place, start + 0.3)
  await expect(colour).toHaveText('Cor: Preto')
  await phone.tap(place, start + 2)
  await expect(colour).toHaveText('Cor: Azul')
})

test('quick presses on the arrow of a folding title all count', async ({ phone }) => {
  await phone.open('Hotsite', { props: { slugURL: '/hotsite/cupons-e-ofertas' } })
  const title = phone.front.getByRole('button', { name: 'Onde vejo o desconto?' })
  await phone.scrollTo(title)
  await phone.appeared()
  const start = Date.now() / 1000
  for (const press of [0, 1, 2]) {
    const box = (await title.boundingBox())!
    await phone.tap([box.x + box.width - 18, box.y + box.height / 2], start + press * 0.3)
    await expect(title).toHaveAttribute('aria-expanded', String(press !== 1))
  }
})
