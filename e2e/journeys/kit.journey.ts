import { expect, test } from './phone'

test('a sheet closes by its handle, however far its content is scrolled', async ({ phone: { page } }) => {
  await page.goto('/gallery?brand=pilo&component=PanResponder')
  await page.getByText('BIOGRAFIA').click()
  const sheet = page.getByRole('dialog')
  await sheet.getByText(/^30\./).scrollIntoViewIfNeeded()
  await expect(sheet.getByText(/^1\./)).not.toBeInViewport()

  await page.mouse.move(180, 175)
  await page.mouse.down()
  await page.mouse.move(180, 420, { steps: 10 })
  await page.mouse.up()
  await expect(sheet).toBeHidden()
})

test('a select works by the keyboard', async ({ phone: { page } }) => {
  await page.goto('/gallery?brand=pilo&component=Select')
  const model = page.getByRole('combobox', { name: 'Escolha o modelo' })
  await model.press('Enter')
  await page.getByRole('button', { name: 'Brisa Sedan' }).press('Enter')
  await expect(model).toHaveText('Brisa Sedan')
})
