/*
 * Plays two customers giving goods back: one cancels an order, the other returns two units. The
 * first test reads the order's state on the home, fills in the form, checks the request that was
 * sent, and then goes back screen by screen to see the new state in the list and on the home. The
 * steps build on one another, so one press of back too many or too few would put the later checks
 * on the wrong screen.
 */
import { expect, test } from './phone'

/** The ids of the parts in the body of a request. */
const partsOf = (body: unknown) => (body as { id: string }[]).map(({ id }) => id)

test('cancels an order, which the list and the home below then show as cancelled', async ({ phone }) => {
  await phone.open('Home', { brand: 'vrun', customer: 'ana' })
  const { front, page } = phone
  // Matches both states, so the same locator serves before the cancellation and after it.
  const onHome = page.locator('[data-screen=Home]').getByText(/^(Em transporte|Cancelado)/)
  await phone.scrollTo(onHome)
  await expect(onHome).toHaveText('Em transporte')
  await phone.openLink('vrun://orders')
  const press = (name: string) => front.getByRole('button', { name, exact: true }).first().click()
  await press('mostrar mais')
  await press('Cancelar')
  await front.getByRole('radio', { name: 'Conta bancária' }).click()
  await press('Selecione o banco')
  await page.getByPlaceholder('busque pelo nome ou número').fill('aurora')
  await page.getByRole('button', { name: '001 Banco Aurora' }).click()
  await front.getByLabel('Agência').click()
  // A field that is full moves the focus to the next one.
  await page.keyboard.type('123405')
  await expect(front.getByLabel('Conta', { exact: true })).toBeFocused()
  // The keyboard types into whatever has the focus, so the 0 lands in the field that Enter leads
  // to.
  await page.keyboard.type('56789')
  await page.keyboard.press('Enter')
  await page.keyboard.type('0')
  const send = front.getByRole('button', { name: 'Cancelar pedido', exact: true })
  // Only the reason is still to be chosen here, and the form can't be sent without it.
  await expect(send).toBeDisabled()
  await press('Selecione um motivo')
  await page.getByRole('button', { name: 'Mudei de ideia' }).click()

  // While the answer is held back, the second click comes with the first request still open. The
  // list expected below has a single entry, so the double click may send only one request.
  const release = await phone.holdBackEnd('**/instance*')
  await send.dblclick()
  release()
  await expect(front.getByText('Recebemos seu cancelamento')).toBeVisible()
  const sent = (await phone.requests()).filter(({ path }) => path.includes('/instance'))
  expect(sent.map(({ body }) => partsOf(body))).toEqual([['CANCEL', 'QUANTITY', 'REFUND', 'BANK', 'REASON']])

  await press('fechar')
  await expect(front.getByText(/^Cancelado em/).first()).toBeVisible()

  // Going back from the next order's form leads straight to the list: the first order's form is closed.
  await front.getByRole('button', { name: 'mostrar mais' }).nth(1).click()
  await press('Cancelar')
  await press('Selecione um motivo')
  await page.getByRole('button', { name: 'Mudei de ideia' }).click()
  await phone.back()
  await expect(front.getByText(/^Cancelado em/).first()).toBeVisible()
  await phone.back()
  await expect(onHome).toHaveText(/^Cancelado/)
})

test('returns two units, and learns on the way how the parcel goes back', async ({ phone }) => {
  await phone.open('MyAccount', { brand: 'ovra', customer: 'clara', props: { orderId: '02-7677067' } })
  const { front, page } = phone
  const press = (name: string) => front.getByRole('button', { name, exact: true }).last().click()
  const choose = (name: string) => front.getByRole('radio', { name }).click()
  await press('trocar ou devolver Mesa de Jantar Compacta Marrom')
  await choose('devolver')
  // A name given as a string matches any part of a label, so just one radio may contain a 2.
  await choose('2')
  await choose('vale-compra')
  await press('selecione um motivo')
  await page.getByRole('button', { name: 'não serviu' }).click()
  await press('continuar')
  await choose('levar a uma agência')
  await press('solicitar devolução')
  await expect(front.getByText('recebemos sua solicitação')).toBeVisible()
})
