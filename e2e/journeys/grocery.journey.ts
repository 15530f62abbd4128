import { expect, test } from './phone'

test('the orders lead to the markets near the customer, and a new address to others', async ({ phone }) => {
  await phone.open('MyAccount', { brand: 'ovra', customer: 'ana' })
  await phone.scrollTo(phone.front.getByText('abrir o mercado'))
  await phone.front.getByText('abrir o mercado').click()
  await phone.front.getByText('ver mais 2').click()
  await expect(phone.front.getByText('Mercado Aurora')).toBeVisible()

  await phone.front.getByText('entregar em 01310-100').click()
  await phone.page.getByText('Adicionar novo').click()
  await phone.page.getByLabel('CEP').pressSequentially('69005140')
  await expect(phone.page.getByLabel('Rua', { exact: true })).toHaveValue('Rua Barroso')
  await phone.page.getByLabel('Numero').fill('98')
  await phone.page.getByText('Salvar endereço').click()
  await expect(phone.front.getByText('entregar em Rua Barroso')).toBeVisible()
  await expect(phone.front.getByText('Ainda não chegamos nessa região')).toBeVisible()

  await phone.front.getByText('Trocar endereço').click()
  await phone.page.getByText('Casa', { exact: true }).click()
  await expect(phone.front.getByText('entregar em Avenida Paulista')).toBeVisible()
  await expect(phone.front.getByText('Mercado Aurora')).toBeVisible()
  await phone.back()
  await expect(phone.front.getByText('abrir o mercado')).toBeVisible()
})

test('a failed login at the partner can be retried', async ({ phone }) => {
  await phone.breakBackEnd({ match: 'auth/ovrana', status: 503 })
  await phone.open('FennuMarket', { brand: 'ovra', customer: 'ana' })
  await expect(phone.page.getByText('Não foi possível entrar no mercado')).toBeVisible()
  await phone.mendBackEnds()
  await phone.page.getByText('Tentar novamente').click()
  await expect(phone.front.getByText('Esquina Já')).toBeVisible()
})

test('on a small phone with its keyboard open, the address form can be filled in and saved', async ({
  phone,
}) => {
  await phone.page.setViewportSize({ width: 320, height: 568 })
  await phone.open('FennuMarket', { brand: 'ovra', customer: 'ana' })
  await phone.front.getByText(/entregar em/).click()
  await phone.page.getByText('Adicionar novo').click()
  await phone.page.setViewportSize({ width: 320, height: 320 })
  const save = phone.page.getByText('Salvar endereço')
  await expect(save).not.toBeInViewport()
  await phone.page.getByLabel('CEP').hover()
  await phone.page.mouse.wheel(0, 600)
  await expect(save).toBeInViewport({ ratio: 1 })
})
