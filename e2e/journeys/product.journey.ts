/*
 * Follows customers and visitors through the product page: choosing a variation, buying, delivery,
 * vehicle parts, reviews and questions. Other products and the cart open as screens on top, so the
 * tests go back through them in order. What the page asks of the shell and of the back ends is
 * read from the phone's records, since much of it can't be seen on the page.
 */
import { sampleProducts } from '../../backends/catalogue/samples'
import type { SimulatedShell } from '../../preview/shell'
import { expect, test } from './phone'

test('chooses a variation, zooms the pictures, asks for the delivery, and finds the choice again after another product', async ({
  phone,
}) => {
  await phone.open('ProductPage', { props: { id: sampleProducts.coloursAndSizes } })
  // A locator searches anew at each use, so `choice` means the radio button of whichever screen is
  // in front at that moment.
  const choice = (name: string) => phone.front.getByRole('radio', { name })
  const buy = phone.front.getByRole('button', { name: 'comprar' })
  await choice('Cor Preto').click()
  await expect(phone.front.getByText('A partir de')).toBeVisible()
  // A colour alone isn't a full choice: the price is still "A partir de", and buying has to wait
  // for the size.
  await expect(buy).toBeDisabled()
  await phone.front.getByText('38', { exact: true }).click()
  await expect(buy).toBeEnabled()
  await expect(phone.front.getByText(/^vendido e entregue por/)).toBeVisible()

  await phone.front.getByLabel(/^Foto 1 - /).click()
  // The pictures open in a dialog, which is looked for in the whole page and not just in the
  // screen in front.
  const viewer = phone.page.getByRole('dialog')
  await expect(viewer.getByText('1/4')).toBeVisible()
  await phone.drag([300, 400], [60, 410])
  await expect(viewer.getByText('2/4')).toBeVisible()
  await phone.page.keyboard.press('Escape')
  await expect(viewer).toBeHidden()

  // Eight digits are enough to ask for the delivery; no button is pressed.
  await phone.front.getByLabel('CEP').fill('01310100')
  await expect(phone.front.getByText('Convencional')).toBeVisible()

  const shelf = phone.front.getByText('QUEM VIU, VIU TAMBÉM')
  await phone.scrollTo(shelf)
  // What others search for stands below, in fewer words.
  await phone.front
    .getByText(/^Tênis( \S+){3}/)
    .last()
    .click()
  // The other product starts without a choice of its own, so the size doesn't carry over.
  await expect(choice('Tamanho 38')).not.toBeChecked()
  await phone.back()
  // The first page kept its choice while the other product lay on top.
  await expect(choice('Cor Preto')).toBeChecked()
  await expect(choice('Tamanho 38')).toBeChecked()
})

test('buys the product of the page in front, even if the page behind it loads late', async ({ phone }) => {
  // Only the first product is slow, because its id is part of the match. Its answer can thus
  // arrive when the second page is already in front.
  await phone.breakBackEnd({ match: `product-and-offers-bff/${sampleProducts.plain}`, delay: 500 })
  await phone.open('ProductPage', { props: { id: sampleProducts.plain } })
  // Opening a link through the shell doesn't wait as a click does, so the first screen must have
  // appeared before.
  await phone.appeared()
  await phone.openLink(`pilo://produto/${sampleProducts.colours}`)
  await phone.front.getByRole('radio', { name: 'Cor Preto' }).click()
  const buy = phone.front.getByRole('button', { name: /^comprar$/i })
  await expect(buy).toBeEnabled()
  await buy.click()
  // The purchase put the cart on top. This returns to the second product, and the next step back
  // leads to the first.
  await phone.leaveCart()

  await phone.back()
  // Makes sure that the first product is in front, since `buy` presses the button of the front
  // screen.
  await expect(phone.front.getByText(`(Cód. ${sampleProducts.plain})`)).toBeVisible()
  await buy.click()
  const bought = async () =>
    (await phone.calls()).filter(({ operation }) => operation === 'addProductToCart').map(({ args }) => args)
  // Exactly two purchases in this order, each with the id of its own page. Were the late page to
  // replace the product in front, the first id would be wrong.
  await expect
    .poll(bought)
    .toEqual([
      [expect.objectContaining({ productId: sampleProducts.colours, condition: 'NEW', origin: 'PDP' })],
      [expect.objectContaining({ productId: sampleProducts.plain, condition: 'NEW', origin: 'PDP' })],
    ])
})

test('a page that can’t load offers a retry, and a new place brings new delivery times', async ({
  phone,
}) => {
  await phone.breakBackEnd({ match: 'product-and-offers-bff', status: 503, times: 1 })
  await phone.open('ProductPage', { props: { id: sampleProducts.plain } })
  await phone.front.getByText(/^tentar novamente$/i).click()
  await expect(phone.front.getByText(`(Cód. ${sampleProducts.plain})`)).toBeVisible()
  // Tells the page of a new place as the shell does, without typing into the field.
  await phone.page.evaluate(() =>
    (window.shell as SimulatedShell).emit('userChangeLocation', { cep: '50030230' }),
  )
  await expect(phone.front.getByLabel('CEP')).toHaveValue('50030-230')
  // The field shows the postal code with a hyphen, but the request carries the digits alone.
  // Asking for a product as well leaves out requests that only name the place.
  await expect
    .poll(async () => (await phone.requests()).some(({ query }) => query.product && query.cep === '50030230'))
    .toBe(true)
})

test('a visitor checks whether a part fits a vehicle, reads the worst reviews, likes one and asks a question', async ({
  phone,
}) => {
  const { page, front } = phone
  await phone.open('ProductPage', {
    props: { id: sampleProducts.carPart, configs: { feature: { QEA: 'true' } } },
  })
  await front.getByText(/^encontre produtos/).click()
  for (const [list, option] of [
    ['Marca', 'Mirante'],
    ['Ano', '2021'],
    ['Modelo / Versão', /^Jatobá/],
  ] as const) {
    await page.getByRole('combobox', { name: list }).click()
    // The same text may also stand elsewhere on the page, so the last match in the document is
    // taken.
    await page.getByText(option).last().click()
  }
  await page.getByText(/^ver produtos compatíveis$/i).click()
  await expect(front.getByText(/^compatível com Mirante Jatobá/)).toBeVisible()

  await front.getByText('Ver mais resenhas').click()
  await front.getByRole('combobox', { name: /^Filtro de Avaliações/ }).click()
  await page.getByText('avaliações mais negativas').click()
  // The name of the list changes with the choice; waiting for it keeps the next step from reading
  // the likes too early.
  await expect(front.getByRole('combobox', { name: /mais negativas$/ })).toBeVisible()
  const like = front.getByRole('button', { name: /^Curtir/ }).first()
  // Takes the count from the label: "Curtir (3)" gives 3, and "Curtir (4)" is expected after the
  // press. A label without a number counts as 0.
  const likes = Number(/\d+/.exec((await like.getAttribute('aria-label')) ?? ''))
  await like.click()
  await expect(like).toHaveAccessibleName(`Curtir (${likes + 1})`)

  // Returns from the reviews to the product, where a question can be asked.
  await phone.back()
  await front.getByText(/^escrever pergunta$/i).click()
  await page.getByPlaceholder('Digite sua pergunta aqui').fill('Vem com moldura?')
  await page.getByRole('checkbox', { name: /^Aceito os termos/ }).click()
  await page.getByText(/^enviar$/i).click()
  await expect(front.getByText('Sua pergunta foi enviada com sucesso!')).toBeVisible()
})

test('orders a product for same-day delivery from a store, and reviews it as the customer who is logged in', async ({
  phone,
}) => {
  const { page, front } = phone
  const feature = { kelmStoreBuybox: 'true', shipFromStore: 'true' }
  /** Available in stores, and light enough for delivery from there. */
  const fan = '1295300'
  await phone.open('ProductPage', { customer: 'bruno', props: { id: fan, configs: { feature } } })
  await front.getByRole('radio', { name: 'Cor Azul' }).click()
  await front.getByRole('radio', { name: 'Voltagem 110 volts' }).click()
  await front.getByText('ver mais lojas').click()
  const stores = page.getByRole('dialog')
  // Looks inside the dialog, because the product page has a field for the postal code too.
  await stores.getByLabel('CEP').fill('04538133')
  await stores.getByText('receba em casa').click()
  await expect(stores.getByText('receba hoje · frete R$ 19,90')).toBeVisible()
  await stores.getByText('comprar e receber hoje').click()
  await expect(stores).toBeHidden()
  // Only these fields are compared. The store shows that the order goes to the chosen one and not
  // just to the seller of the page.
  const sent = { productId: fan, sellerStoreId: '501', preferredFreightOptionId: 'EXPRESS' }
  expect(await phone.calls()).toContainEqual(
    expect.objectContaining({ operation: 'addProductToCart', args: [expect.objectContaining(sent)] }),
  )

  // The cart has opened over the product and must be left before the review.
  await phone.leaveCart()
  // Opens the form; the button of the same name further down sends it.
  await front.getByRole('button', { name: /^avaliar$/i }).click()
  await front.getByRole('radio', { name: 'Excelente' }).click()
  await front.getByRole('radio', { name: 'Sim' }).click()
  await front.getByLabel('Título da avaliação *').fill('Venta muito')
  await front
    .getByLabel('Escreva sua opinião *')
    .fill('Chegou em três horas e refresca a sala inteira sem barulho.')
  await front.getByRole('button', { name: /^avaliar$/i }).click()
  await expect(front.getByText('Agradecemos a sua avaliação!')).toBeVisible()
  // The test never enters a customer id, so 7002 has to come from the login of bruno. The rating
  // stands for the choice "Excelente" and is sent as text.
  const review = { Rating: '5', customerId: '7002', ProductId: fan }
  expect(await phone.requests()).toContainEqual(
    expect.objectContaining({ method: 'POST', body: expect.objectContaining(review) }),
  )
})
