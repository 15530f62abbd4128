/*
 * Goes through the basket on several brands: changing it, paying, and coming back. The journeys
 * follow a customer with one basket, a visitor who fills a classic one from product pages, and a
 * customer with several baskets. The last one moves between screens and checks that they agree on
 * the delivery place. Steps build on each other, so a journey's later checks depend on its earlier
 * choices.
 */
import { expect, test } from './phone'

test('changes the basket, its delivery and its coupon, goes to the checkout and comes back', async ({
  phone,
}) => {
  await phone.open('Basket', { brand: 'teka', customer: 'iara' })
  const { front, page } = phone
  // Takes the last match, since the same amount can stand in more than one place.
  const costs = (total: string) =>
    expect(front.getByText(`R$ ${total}`, { exact: true }).last()).toBeVisible()
  // Opens the quantity by the label that shows the current one, so `now` has to match what the
  // basket holds at that moment. The options are looked for in the whole page, not just in
  // `front`.
  const chooseQuantity = async (now: RegExp, quantity: string) => {
    await front.getByLabel(now).click()
    await page.getByText(quantity, { exact: true }).click()
  }
  await costs('2.152,66')
  await chooseQuantity(/^1 un/, '3 unidades')
  await costs('6.057,00')
  await chooseQuantity(/^2 un/, 'remover')
  await expect(front.getByText(/^Livro Noite/)).toBeHidden()

  await front.getByText('editar').first().click()
  await front.getByText('seus endereços').click()
  await front.getByText(/^Alameda Santos/).click()
  await front.getByText('Rápida').click()
  await expect(front.getByText('Até 1 dia útil', { exact: true })).toBeVisible()

  await front.getByLabel('Resumo do pedido').click()
  await front.getByText('aplicar').click()
  const apply = front.getByRole('button', { name: 'Aplicar' })
  // There is no code in the field yet, so the coupon can't be applied.
  await expect(apply).toBeDisabled()
  await front.getByPlaceholder('Cupom').fill('CASA10')
  await apply.click()
  await front.getByText('Voltar para o carrinho').click()
  await expect(front.getByText('- R$ 605,70')).toBeVisible()

  await front.getByLabel('Comprar', { exact: true }).click()
  // The checkout shows the delivery that was chosen in the basket.
  await expect(front.getByText('FAST')).toBeVisible()
  await front.getByText('voltar').click()
  // The quantity chosen at the start has to survive the visit to the checkout.
  await expect(front.getByLabel(/^3 un/)).toBeVisible()
})

test('a visitor adds products to the classic basket, removes one by a swipe, and chooses the delivery', async ({
  phone,
}) => {
  const { front, page } = phone
  for (const id of ['1297003', '1292003']) {
    await phone.open('ProductPage', { brand: 'vrun', props: { id } })
    // Starts to wait before the click, as a quick answer could otherwise be missed. Awaiting it
    // afterwards makes sure that the product is in the basket before the next screen opens.
    const inCart = page.waitForResponse('**/line')
    await front.getByText('COMPRAR', { exact: true }).first().click()
    await inCart
  }
  await phone.open('Basket', { brand: 'vrun' })
  const book = front.getByText(/^Livro Noite/)
  const remove = front.getByRole('button', { name: 'Remover da sacola' })
  // The position is measured next, so the screen has to be in place first; otherwise the swipe
  // could miss the line.
  await phone.appeared()
  const { x = 0, y = 0, height = 0 } = (await book.boundingBox()) ?? {}
  // Swipes 180 pixels to the left, from 200 to 20 pixels beside the text's left edge, at half its
  // height.
  await phone.drag([x + 200, y + height / 2], [x + 20, y + height / 2])
  // While the product is being removed, its line ignores touches.
  const release = await phone.holdBackEnd('**/line/**')
  // The links so far. The click on the line below must not add one while the removal is still
  // waiting for its answer.
  const links = await phone.links()
  await remove.click()
  await expect(remove).toBeHidden()
  await page.mouse.click(x + 20, y + height / 2)
  expect(await phone.links()).toEqual(links)
  // Lets the held answer through, after which the line itself disappears.
  release()
  await expect(book).toBeHidden()

  await front.getByText('editar').first().click()
  await front.getByLabel('Limpar').click()
  await front.getByPlaceholder('CEP').fill('04538133')
  await front.getByText('Rápida').click()
  // The basket shows the typed digits with a hyphen, while the next screen shows them without one.
  await expect(front.getByText('04538-133')).toBeVisible()
  await front.getByLabel('Continuar').click()
  await expect(front.getByText('04538133')).toBeVisible()
})

test('chooses among several baskets: one can be paid at once, another after its sold-out products are removed', async ({
  phone,
}) => {
  await phone.open('Basket', { brand: 'ovra', customer: 'iara' })
  const { front, page } = phone
  const pay = front.getByRole('button', { name: 'ir para o pagamento' })
  await front.getByText('ver todas').click()
  await pay.first().click()
  await front.getByText('voltar').click()

  await phone.scrollTo(front.getByText(/ficaram sem estoque/))
  // This basket has sold-out products, so a dialog names them first. Closing it leaves the basket
  // as it is, which is why the same button can open it again; `continuar` goes on to the payment.
  await pay.last().click()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByText(/^Monitor Visara/)).toBeVisible()
  await dialog.getByRole('button', { name: 'Fechar' }).click()
  await expect(dialog).toBeHidden()
  await pay.last().click()
  await dialog.getByRole('button', { name: 'continuar' }).click()
  await front.getByText('voltar').click()

  const back = front.getByRole('button', { name: 'Voltar' }).last()
  await expect(front.getByText('minhas cestas')).toBeVisible()
  // Goes back from the list of baskets to one basket, and from there into its delivery and out
  // again.
  await back.click()
  await front.getByText('editar').first().click()
  await expect(front.getByText('endereço e entrega')).toBeVisible()
  await back.click()
  await expect(front.getByText('ver todas')).toBeVisible()
})

test('the basket uses the place that the customer chose last, on whichever screen that was', async ({
  phone,
}) => {
  const { front, page } = phone
  await phone.open('ProductPage', { brand: 'ovra', customer: 'ana', props: { id: '1292003' } })
  const field = front.getByLabel('CEP')
  // Opens the basket, checks the place there, and returns to the product page, whose field must
  // show the same CEP. `inBasket` is for a saved address, which the basket shows by its street
  // instead.
  const expectPlace = async (cep: string, inBasket: string | RegExp = cep) => {
    await phone.openLink('ovra://cart')
    await expect(front.getByText(inBasket)).toBeVisible()
    await phone.leaveCart()
    await expect(field).toHaveValue(cep)
  }
  await front.getByRole('button', { name: 'comprar' }).first().click()
  await expect(front.getByText('01310-100')).toBeVisible()
  await front.getByText('editar').click()
  await front.getByText('seus endereços').click()
  await front.getByText(/^Avenida Faria Lima/).click()
  await front.getByText('receber em até 1 dia útil').first().click()
  await phone.leaveCart()
  await expectPlace('04538-133', /^Avenida Faria Lima/)

  await field.fill('50030230')
  // Waits until the shell has been told the new CEP. If the basket opened earlier, it could still
  // get the old place.
  await expect.poll(async () => JSON.stringify((await phone.calls()).at(-1))).toContain('"cep":"50030230"')
  await expectPlace('50030-230')
  // Registered before the link opens the dialog, because Playwright dismisses a dialog that nobody
  // listens for. The accepted text is the new CEP.
  page.once('dialog', (dialog) => void dialog.accept('20040002'))
  await phone.openLink('ovra://address-select')
  await expectPlace('20040-002')
  await phone.openLink('ovra://kelm-store')
  // The address is now chosen on a third screen, and the basket has to follow it as well.
  await front.getByText(/^Avenida Faria Lima/).click()
  await expect(front.getByText(/^Loja /).first()).toBeVisible()
  await phone.openLink('ovra://cart')
  await expect(front.getByText(/^Avenida Faria Lima/)).toBeVisible()
})
