import { sampleProducts } from '../../backends/catalogue/samples'
import { expect, test } from './phone'

test('chooses, looks closely, has the delivery quoted, and finds the choice again after another product', async ({
  phone,
}) => {
  await phone.open('ProductPage', { props: { id: sampleProducts.coloursAndSizes } })
  const choice = (name: string) => phone.front.getByRole('radio', { name })
  await choice('Cor Preto').click()
  await expect(phone.front.getByText('A partir de')).toBeVisible()
  await choice('Tamanho 38').click()
  await expect(phone.front.getByText(/^vendido e entregue por/)).toBeVisible()

  await phone.front.getByLabel(/^Foto 1 - /).click()
  const viewer = phone.page.getByRole('dialog')
  await expect(viewer.getByText('1/4')).toBeVisible()
  await phone.page.mouse.move(300, 400)
  await phone.page.mouse.down()
  await phone.page.mouse.move(60, 410, { steps: 8 })
  await phone.page.mouse.up()
  await expect(viewer.getByText('2/4')).toBeVisible()
  await phone.page.keyboard.press('Escape')
  await expect(viewer).toBeHidden()

  await phone.front.getByLabel('CEP').fill('01310100')
  await expect(phone.front.getByText('Convencional')).toBeVisible()

  const shelf = phone.front.getByText('QUEM VIU, VIU TAMBÉM')
  await phone.scrollTo(shelf)
  await phone.front
    .getByText(/^Tênis .+/)
    .last()
    .click()
  await expect(choice('Tamanho 38')).not.toBeChecked()
  await phone.back()
  await expect(choice('Cor Preto')).toBeChecked()
  await expect(choice('Tamanho 38')).toBeChecked()
})
