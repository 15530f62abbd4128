import { expect, test } from './phone'

test('breaks a back end, shows it on the phone, and mends it', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 })
  await page.goto('/')
  const phone = page.frameLocator('iframe')
  await page.getByRole('button', { name: 'Inbox', exact: true }).click()
  await expect(phone.getByText('Seu pedido saiu para entrega').first()).toBeVisible()

  const garble = page.getByRole('row', { name: 'inbox' }).getByRole('button', { name: 'garbled' })
  await garble.click()
  await expect(phone.getByText('Falha na conexão!')).toBeVisible()
  await garble.click()
  await expect(phone.getByText('Seu pedido saiu para entrega').first()).toBeVisible()
})
