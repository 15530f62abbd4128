import { expect, test } from './phone'

test('who logs in on the same phone finds nothing of the customer before, on any open screen', async ({
  phone,
}) => {
  const { front, page } = phone
  await phone.open('Dorer', { customer: 'ana' })
  await expect(front.getByText('165 dias')).toBeVisible()
  for (const [link, ofAna] of [
    ['orders', 'Smartphone Zelmo Nova 12'],
    ['inbox', 'Seu pedido saiu para entrega'],
    ['favorites', 'Smartphone Zelmo Nova 12'],
  ] as const) {
    await phone.openLink(`pilo://${link}`)
    await expect(front.getByText(ofAna).first()).toBeVisible()
  }

  await phone.appeared()
  await phone.changeCustomer('bruno')
  await expect(front.getByText('Smartphone Zelmo Nova 12')).toBeHidden()
  await phone.back()
  await expect(front.getByText('Você ainda não tem mensagens!')).toBeVisible()
  await phone.back()
  await expect(front.getByText('Você ainda não fez pedidos')).toBeVisible()
  await phone.back()
  await expect.poll(async () => (await phone.links()).at(-1)).toBe('pilo://navigation/prime')
  await expect(page.getByText('165 dias')).toBeHidden()
})
