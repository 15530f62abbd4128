import { expect, test } from './phone'

const coupons = { slugURL: '/hotsite/cupons-e-ofertas' }

test('a coupon of a page is in the basket; a second one asks first, and one that has ended says so', async ({
  phone,
}) => {
  const { front, page } = phone
  const dialog = page.getByRole('dialog')
  await phone.open('Hotsite', { brand: 'ovra', customer: 'iara', props: coupons })
  await front.getByRole('button', { name: 'aplicar' }).first().click()
  await expect(front.getByText('aplicado')).toHaveCount(1)

  await front.getByRole('button', { name: 'aplicar' }).first().click()
  await expect(dialog).toContainText('Você já tá com o cupom BEMVINDO5 ativado. Quer trocar pelo CASA10?')
  await dialog.getByRole('button', { name: 'Substituir' }).click()
  await expect(dialog).toBeHidden()
  await expect(front.getByText('aplicado')).toHaveCount(1)
  await expect(front.getByRole('button', { name: 'aplicar' })).toHaveCount(2)

  await front.getByRole('button', { name: 'aplicar' }).last().click()
  await dialog.getByRole('button', { name: 'Substituir' }).click()
  await expect(dialog).toContainText('Esse cupom já foi encerrado ):')
  await dialog.getByRole('button', { name: 'OK' }).click()

  await phone.open('Basket', { brand: 'ovra', customer: 'iara' })
  await front.getByLabel('Resumo do pedido').click()
  await expect(front.getByText('cupom aplicado')).toBeVisible()
  await expect(front.getByText('- R$ 213,88')).toBeVisible()
})

test('the home shows its coupon to a visitor, who logs in before it is applied', async ({ phone }) => {
  const { front, page } = phone
  await phone.open('Home')
  const apply = front.getByRole('button', { name: 'APLICAR' })
  await phone.scrollTo(apply)
  await page.evaluate(() => ((window.shell as unknown as { nextLogin: string }).nextLogin = 'ana'))
  await apply.click()
  await expect(front.getByText('APLICADO')).toBeVisible()
  const asked = (await phone.requests()).filter(({ method }) => method === 'PUT')
  expect(asked.map(({ path }) => path)).toEqual(['/cart/cart/carrinho-7001/coupon/VOLTE30'])
})
