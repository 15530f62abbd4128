import { expect, test } from './phone'

test.beforeEach(async ({ page }, { testId, retry }) => {
  await page.setViewportSize({ width: 1400, height: 900 })
  await page.goto(`/?world=${testId}-${retry}`)
})

test('breaks a back end, shows it on the phone, and mends it', async ({ page }) => {
  const phone = page.frameLocator('iframe')
  await page.getByRole('button', { name: 'Inbox', exact: true }).click()
  await expect(phone.getByText('Seu pedido saiu para entrega').first()).toBeVisible()

  const garble = page.getByRole('row', { name: 'inbox' }).getByRole('button', { name: 'garbled' })
  await garble.click()
  await expect(phone.getByText('Falha na conexão!')).toBeVisible()
  await garble.click()
  await expect(phone.getByText('Seu pedido saiu para entrega').first()).toBeVisible()
})

test('opens any screen by its name with sample content, and simulates the first launch', async ({ page }) => {
  const phone = page.frameLocator('iframe')
  const choose = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await choose('Hotsite')
  await expect(phone.getByText('Selecionados para você')).toBeVisible()
  await choose('ProductList')
  await expect(phone.getByText(/^Smartphone/).first()).toBeVisible()

  await choose('launch for the first time')
  await phone.getByRole('dialog').getByText('copiar código').click()
  await expect(phone.getByText('copiar código')).toBeHidden()
  await expect(phone.getByText('Cartão', { exact: true })).toBeVisible()
})

test('a brand whose app lacks the open screen begins with its home', async ({ page }) => {
  const choose = (name: string) => page.getByRole('button', { name, exact: true }).click()
  await choose('ovra')
  await choose('KELMStore')
  await choose('teka')
  await expect(page.getByRole('button', { name: 'Home', exact: true })).toHaveAttribute(
    'aria-pressed',
    'true',
  )
  await expect(page.frameLocator('iframe').getByText('Oferta do dia').first()).toBeVisible()
})

test('describes a customer, and resets the data of the back ends', async ({ page }) => {
  const phone = page.frameLocator('iframe')
  const choose = (name: string) => page.getByRole('button', { name, exact: true }).first().click()
  await choose('elisa')
  await expect(page.getByText('What she chose has sold out.')).toBeVisible()

  await choose('ana')
  await choose('Inbox')
  const unread = phone.getByLabel('Não lida')
  await expect(unread).toHaveCount(4)
  await phone.getByText('Uma TV nova por menos').first().click()
  await choose('Inbox')
  await expect(unread).toHaveCount(3)
  await choose('start afresh')
  await expect(unread).toHaveCount(4)
})

test('another customer takes over the open phone, whose screens stay', async ({ page }) => {
  const phone = page.frameLocator('iframe')
  const choose = (name: string) => page.getByRole('button', { name, exact: true }).first().click()
  await choose('Inbox')
  await expect(phone.getByText('Seu pedido saiu para entrega').first()).toBeVisible()
  page.once('dialog', (dialog) => dialog.accept(dialog.defaultValue()))
  await choose('open a link…')
  await expect(phone.getByText(/^Smart TV/).first()).toBeVisible()

  const loaded: string[] = []
  page.on('framenavigated', (frame) => loaded.push(frame.url()))
  await choose('bruno')
  await choose('press back')
  await expect(phone.getByText('Você ainda não tem mensagens!')).toBeVisible()
  expect(loaded).toEqual([])
  await choose('MyAccount')
  await expect(phone.getByText('Você ainda não fez pedidos')).toBeVisible()
})

test('shows who is logged in after a screen has asked for a login', async ({ page }) => {
  const customers = page.locator('h2', { hasText: 'Logged in' }).locator('+ .choices')
  await customers.getByRole('button', { name: 'nobody' }).click()
  await page.getByRole('button', { name: 'MyAccount' }).click()
  await expect(customers.getByRole('button', { name: 'ana', exact: true })).toHaveAttribute(
    'aria-pressed',
    'true',
  )
})
