/*
 * Drives the Inbox screen through a filled list, a back end that fails once and a customer without
 * messages. Texts on the page show what the customer sees, while the links and requests that the
 * phone has recorded show what the screen did about it. Each test gets a phone with its own back
 * ends, so the recorded requests hold nothing from other tests.
 */
import type { AskedRequest } from '../../backends/world'
import { expect, test } from './phone'

test('reads messages: opens one, swipes another away, scrolls to the last', async ({ phone }) => {
  await phone.open('Inbox', { customer: 'ana' })
  await phone.page.getByTestId('message-m1').getByText('Seu pedido saiu para entrega').click()
  await expect.poll(phone.links).toEqual(['pilo://orders'])
  await phone.front.getByRole('button', { name: 'Voltar' }).click()

  const offer = phone.page.getByTestId('message-m2')
  const box = (await offer.boundingBox())!
  // Goes 190 pixels to the left but only 2 down, so the gesture counts as a swipe of the message
  // and not as scrolling.
  await phone.drag([box.x + 250, box.y + 40], [box.x + 60, box.y + 42])
  // The row with the button behind the message, which can be pressed once the message has slid aside.
  const row = phone.page.locator('*').filter({ has: offer }).filter({ hasText: 'Marcar como lida' }).last()
  await row.getByText('Marcar como lida').click()
  const asked = async (wanted: (request: AskedRequest) => boolean) =>
    (await phone.requests()).filter(wanted).map(({ path }) => path)
  // The lists are exact and in order: a message reported twice, or m2 before m1, would fail here.
  await expect
    .poll(() => asked(({ method }) => method === 'PUT'))
    .toEqual(['/inbox/pilo/customer/7001/notification/m1/', '/inbox/pilo/customer/7001/notification/m2/'])
  await expect
    .poll(() => asked(({ path }) => path.startsWith('/events/')))
    .toEqual(['/events/app-inbox/notification-opened', '/events/app-inbox/notification-dismissed'])

  await phone.scrollTo(phone.page.getByTestId('message-m23'), 3000)
})

test('shows the failure and loads again on retry', async ({ phone }) => {
  // Only one request fails, so the retry below succeeds without mending the back end.
  await phone.breakBackEnd({ match: '/notification/', status: 503, times: 1 })
  await phone.open('Inbox', { customer: 'ana', brand: 'vrun' })
  await expect(phone.front.getByText('Falha na conexão!')).toBeVisible()
  await phone.front.getByRole('button', { name: 'tentar novamente' }).click()
  await expect(phone.front.getByText('VEJA TODAS AS NOTIFICAÇÕES')).toBeVisible()
})

test('says so if a customer has no messages', async ({ phone }) => {
  await phone.open('Inbox', { customer: 'bruno' })
  await expect(phone.front.getByText('Você ainda não tem mensagens!')).toBeVisible()
})
