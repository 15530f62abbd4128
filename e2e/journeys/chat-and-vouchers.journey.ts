/*
 * Covers two parts of the account: the chat with the shop about a delivery, and a voucher that is
 * activated again. The chat journey checks both what the screen shows and that the photo reached
 * the back end.
 */
import { expect, test } from './phone'

test('writes to the shop about a delivery, and sends a photo that can be opened', async ({ phone }) => {
  await phone.open('MyAccount', { customer: 'ana', props: { orderId: '02-7718220' } })
  const { front, page } = phone
  await front.getByRole('button', { name: 'falar com a loja' }).click()
  await expect(front.getByText('Chega amanhã, das 8h às 18h.')).toBeVisible()
  // The negative distance scrolls up, to the older messages.
  await phone.scrollTo(front.getByText('Oi! Comprei um celular com vocês.'), -400)

  await front.getByRole('textbox').fill('Obrigada!')
  await front.getByRole('button', { name: 'enviar mensagem' }).click()
  // After the scrolling above, sending a message has to bring the newest ones back into view.
  await expect(front.getByText('Obrigada!').first()).toBeInViewport()
  await expect(front.getByText('Recebemos sua mensagem e já vamos ver isso.')).toBeVisible()

  // The wait starts before the clicks that open the file chooser and is awaited after them;
  // started later, it could miss the event.
  const choosing = page.waitForEvent('filechooser')
  await front.getByRole('button', { name: 'enviar foto' }).click()
  await page.getByRole('button', { name: 'Buscar uma foto na galeria' }).click()
  // A screenshot serves as the photo, so the upload is a real PNG without a file in the project.
  await (
    await choosing
  ).setFiles({ name: 'caixa.png', mimeType: 'image/png', buffer: await page.screenshot() })
  // The photo appears under a new name with digits, not as `caixa.png`.
  await front.getByRole('button', { name: /^abrir foto_\d+\.JPG$/ }).click()
  await expect(front.getByLabel('Foto 1')).toBeVisible()
  await phone.back()
  await expect(front.getByLabel('Foto 1')).toBeHidden()
  // Polls, as the upload may still be running. The path has to name the delivery that the chat is
  // about.
  await expect
    .poll(async () => (await phone.requests()).map(({ path }) => path))
    .toContainEqual(expect.stringMatching(/\/files\/deliveries\/77182201\/upload$/))
})

test('activates a voucher, which then can be copied', async ({ phone }) => {
  await phone.open('MyAccount', { brand: 'ovra', customer: 'ana', props: { showVoucher: true } })
  const { front, page } = phone
  await phone.scrollTo(front.getByRole('button', { name: 'ativar de novo' }))
  await front.getByRole('button', { name: 'ativar de novo' }).click()
  const told = page.getByText('seu vale está ativo de novo!')
  await expect(told).toBeVisible()
  await phone.back()
  await expect(told).toBeVisible()
  await phone.back()
  await page.getByRole('button', { name: 'voltar', exact: true }).click()
  // The heading for expired vouchers goes away, and the activated voucher shows its code.
  await expect(front.getByText('vencidos')).toBeHidden()
  await expect(front.getByText('VALE-9TRE')).toBeVisible()
})
