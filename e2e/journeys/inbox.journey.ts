import { expect, test } from './phone'

test('reads messages: opens one, swipes another away, scrolls to the last', async ({ phone }) => {
  await phone.open('Inbox', { customer: 'ana' })
  await phone.page.getByTestId('message-m1').getByText('Seu pedido saiu para entrega').click()
  expect(await phone.links()).toEqual(['pilo://orders'])
  await phone.front.getByRole('button', { name: 'Voltar' }).click()

  const offer = phone.page.getByTestId('message-m2')
  const box = (await offer.boundingBox())!
  await phone.page.mouse.move(box.x + 250, box.y + 40)
  await phone.page.mouse.down()
  await phone.page.mouse.move(box.x + 60, box.y + 42, { steps: 8 })
  await phone.page.mouse.up()
  await phone.page.waitForTimeout(400)
  await phone.page.mouse.click(box.x + box.width - 40, box.y + 40)
  await expect
    .poll(async () =>
      (await phone.requests()).filter(({ method }) => method === 'PUT').map(({ path }) => path),
    )
    .toEqual(['/inbox/pilo/customer/7001/notification/m1/', '/inbox/pilo/customer/7001/notification/m2/'])
  const events = (await phone.requests())
    .filter(({ path }) => path.startsWith('/events/'))
    .map(({ path }) => path)
  expect(events).toEqual([
    '/events/app-inbox/notification-opened',
    '/events/app-inbox/notification-dismissed',
  ])

  await phone.scrollTo(phone.page.getByTestId('message-m23'), 3000)
})

test('shows the failure and loads again on retry', async ({ phone }) => {
  await phone.breakBackEnd({ match: '/notification/', status: 503, times: 1 })
  await phone.open('Inbox', { customer: 'ana', brand: 'vrun' })
  await expect(phone.front.getByText('Falha na conexão!')).toBeVisible()
  await phone.front.getByRole('button', { name: 'tentar novamente' }).click()
  await expect(phone.front.getByText('VEJA TODAS AS NOTIFICAÇÕES')).toBeVisible()
})

test('tells a customer without messages so', async ({ phone }) => {
  await phone.open('Inbox', { customer: 'bruno' })
  await expect(phone.front.getByText('Você ainda não tem mensagens!')).toBeVisible()
})
