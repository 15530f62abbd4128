/*
 * Follows customers along roads that cross several screens, and checks that what was done on one
 * screen holds on the others: favourites, the chosen vehicle, an order, a subscription, a postal
 * code. Most tests open a first screen, stack others on it by links and presses, and then go back
 * to see whether the screens below took over the change. The number of steps back therefore has to
 * match the number of screens opened before. Some tests also read the recorded requests or make
 * the back end fail, to pin down what the screens alone don't show.
 */
import { vehicles } from '../../backends/catalogue/vehicles'
import { sampleProducts } from '../../backends/catalogue/samples'
import { expect, test, type Phone } from './phone'

/** Moves a product from the basket, which has just opened, to the favourites. */
async function moveToFavourites(phone: Phone, product: RegExp) {
  const line = phone.front.locator('[data-screen=Basket]').getByText(product)
  await expect(line).toBeVisible()
  // The box is read once and the drag uses fixed coordinates, so the line has to be at rest before
  // it is measured.
  await phone.appeared()
  const { x = 0, y = 0, height = 0 } = (await line.boundingBox()) ?? {}
  // A drag of 180 pixels to the right along the middle of the line: with x 16, y 300 and height 40
  // it goes from [36, 320] to [216, 320].
  await phone.drag([x + 20, y + height / 2], [x + 200, y + height / 2])
  await phone.front.getByText('Mover para favoritos').click()
  // Waits until the line has left the basket, so that the caller doesn't go on before the move is
  // done.
  await expect(line).toBeHidden()
}

test('a product saved from the basket has a full heart on the home, which removes it from the favourites', async ({
  phone,
}) => {
  const { page, front } = phone
  await phone.open('Home', { brand: 'teka', customer: 'bruno' })
  const home = page.locator('[data-screen=Home]')
  const backpack = /^Mochila Passada Trekking/
  await phone.scrollTo(home.getByRole('button', { name: 'Adicionar aos favoritos' }))
  await home.getByText(backpack).first().click()
  // A different colour from the one on the home.
  await front.getByRole('radio', { name: 'Cor Verde' }).click()
  await front.getByRole('button', { name: 'comprar' }).first().click()

  await moveToFavourites(phone, backpack)
  // Once from the basket to the product, and once from there to the home.
  await phone.back()
  await phone.back()

  // Names no product, so it works only while a single product on the home is a favourite; with
  // two, the click would fail as ambiguous.
  const heart = home.getByRole('button', { name: 'Remover dos favoritos' })
  await heart.click()
  await expect(heart).toBeHidden()
  // The empty list shows that the heart took the product out of the favourites, and didn't just
  // change its own look.
  await phone.openLink('teka://favorites')
  await expect(front.getByText(/^Guarde aqui os produtos/)).toBeVisible()
})

test('what a visitor keeps of the basket is among the favourites after the login, also on the next day', async ({
  phone,
}) => {
  const { front } = phone
  for (const brand of ['pilo', 'teka'] as const) {
    await phone.open('ProductPage', { brand, props: { id: '1297003' } })
    await phone.appeared()
    await front
      .getByRole('button', { name: /^comprar$/i })
      .first()
      .click()
    const book = /^Livro Noite/
    await moveToFavourites(phone, book)

    // The book was moved while nobody was logged in, so it has to pass from the visitor to this
    // customer.
    await phone.changeCustomer('bruno')
    await phone.open('Home', { brand, customer: 'bruno' })
    await phone.appeared()
    await phone.openLink(`${brand}://favorites`)
    await expect(front.getByText(book)).toBeVisible()
  }
})

test('a vehicle that is chosen in the garage is also used on the pages below', async ({ phone }) => {
  const { page, front } = phone
  // Fails if the text is there twice, so each page has to name its vehicle exactly once.
  const fits = (name: string) => expect(front.getByText(`com ${name}`)).toBeVisible()
  await phone.open('Hotsite', {
    brand: 'ovra',
    customer: 'ana',
    props: { slugURL: '/categoria/automotivo' },
  })
  await fits('Caravela Brisa 1.0 Flex 5p')
  await phone.openLink('ovra://produto/1302000')
  await fits('Caravela Brisa 1.0 Flex 5p')

  await phone.openLink('ovra://navigation/garagem')
  await front.getByRole('combobox').click()
  await page.getByText('Mirante Ipê 1.0 Turbo 5p').last().click()
  // Both pages below were opened before the choice, so each has to replace the vehicle it already
  // showed.
  await phone.back()
  await fits('Mirante Ipê 1.0 Turbo 5p')
  await phone.back()
  await fits('Mirante Ipê 1.0 Turbo 5p')
})

test('a list for one vehicle keeps that one, even if another is chosen on a product that it opened', async ({
  phone,
}) => {
  const { page, front } = phone
  const fits = (name: string) => expect(front.getByText(`com ${name}`)).toBeVisible()
  const [listed, other] = ['Mirante Ipê 1.0 Turbo 5p', 'Caravela Brisa 1.0 Flex 5p'] as const
  // Looks the code up by the full name, brand and model together. If no vehicle has that name, the
  // destructuring throws here, before a page is opened.
  const { fipeCode } = vehicles.find(({ brandName, model }) => `${brandName} ${model}` === listed)!
  const filters = JSON.stringify([{ id: 'dovrik[CODIGOFIPE]', value: fipeCode, fixed: false }])
  // The filter is JSON inside a query string, so its quotes, brackets and braces have to be
  // encoded.
  await phone.open('Hotsite', {
    brand: 'ovra',
    customer: 'ana',
    props: { slugURL: `/categoria/automotivo/pneus?filtro=${encodeURIComponent(filters)}` },
  })
  await fits(listed)
  await front
    .getByText(/^Pneu /)
    .first()
    .click()
  // The product takes over the vehicle of the list that opened it. Only the choice below parts the
  // two.
  await fits(listed)
  await front.getByText('consultar outro veículo').click()
  await page.getByText(other).last().click()
  await fits(other)
  await phone.back()
  await fits(listed)
})

test('a product is in the cart at once, and after the payment the home and the account show the order', async ({
  phone,
}) => {
  const { page, front } = phone
  await phone.open('Home', { brand: 'pilo', customer: 'ana' })
  await phone.appeared()
  await phone.openLink('pilo://produto/1291000')
  await front.getByRole('radio', { name: 'Cor Azul' }).click()
  await front.getByRole('button', { name: 'comprar' }).first().click()
  await front.locator('[data-screen=Basket]').getByText('Continuar').click()
  await front.getByText('pedido feito').click()
  await phone.back()
  await phone.back()

  const home = page.locator('[data-screen=Home]')
  // The home was opened before the purchase, so the order's state has to reach a screen that was
  // already there.
  await phone.scrollTo(home.getByText('Pagamento aprovado'))
  await phone.openLink('pilo://orders')
  // The colour at the end ties the order to the variant that was chosen on the product page.
  await expect(front.getByText(/^Smartphone Zelmo Nova 12 .* - Azul$/)).toBeVisible()
})

test('a customer without the subscription can buy it, and then finds it on its page', async ({ phone }) => {
  const { front } = phone
  await phone.open('Home', { brand: 'ovra', customer: 'bruno' })
  await phone.appeared()
  await phone.openLink('ovra://dorer')
  await front.getByRole('button', { name: /^Assinar por/ }).click()
  // The purchase runs in a frame of its own, which locators of the surrounding page don't reach
  // into.
  const site = front.frameLocator('iframe')
  await site.getByRole('button').click()
  await expect(site.getByText('Pronto, você já é prime!')).toBeVisible()
  await phone.openLink('ovra://dorer')
  await expect(front.getByText('Você é prime até')).toBeVisible()
})

test('who subscribes on the way from a product for subscribers can buy it when back', async ({ phone }) => {
  const { front } = phone
  const { subscribersOnly: id } = sampleProducts
  const offer = front.getByRole('button', { name: /^Assinar por/ })
  await phone.open('ProductPage', { brand: 'ovra', customer: 'bruno', props: { id } })
  await front.getByText('saiba mais').click()
  await expect(offer).toBeVisible()
  // Goes back without buying, so the product must still count as one that this customer can't
  // have.
  await phone.back()

  await phone.appeared()
  await phone.openLink('ovra://navigation/prime')
  await offer.click()
  const site = front.frameLocator('iframe')
  await site.getByRole('button').click()
  await expect(site.getByText('Pronto, você já é prime!')).toBeVisible()
  await phone.back()
  await phone.back()
  await expect(front.getByRole('button', { name: 'comprar' })).toBeVisible()
  const asked = (await phone.requests()).filter(({ path }) => path.endsWith(`product-and-offers-bff/${id}`))
  // Exactly two requests, in this order: one at the opening and one after the subscription. The
  // first return, without a purchase, must not load the product again.
  expect(asked.map(({ query }) => query.c_prime)).toEqual(['false', 'true'])
})

// Registers a separate test for each brand, so one can fail without stopping the other.
for (const brand of ['teka', 'vrun'] as const)
  test(`the basket of ${brand} goes to a postal code typed before the purchase, even if its street can't be found`, async ({
    phone,
  }) => {
    const { front } = phone
    await phone.open('ProductPage', { brand, customer: 'ana', props: { id: '1297003' } })
    // Waits for the customer's own postal code, which could otherwise arrive late and replace the
    // typed one.
    await expect(front.getByLabel('CEP')).toHaveValue('01310-100')
    // Comes after the first code has settled, so the failure hits the search for the new one.
    await phone.breakBackEnd({ match: 'geolocation/', status: 503 })
    await front.getByLabel('CEP').fill('50030230')
    await front
      .getByRole('button', { name: /^comprar$/i })
      .first()
      .click()
    await expect(front.locator('[data-screen=Basket]').getByText('50030-230')).toBeVisible()
  })

test('an address that was chosen in the basket holds for what is bought next, until another postal code is typed', async ({
  phone,
}) => {
  const { front, page } = phone
  // Buys from the product page in front, and returns only when the basket has appeared, so the
  // caller can go on in it at once.
  const buy = async () => {
    await phone.appeared()
    // Until the delivery is quoted, the page still moves.
    await expect(front.getByText('Prazo', { exact: true })).toBeVisible()
    await front.getByText('COMPRAR', { exact: true }).first().click()
    await page.locator('[data-screen=Basket]').waitFor()
    return phone.appeared()
  }
  const goesTo = (place: string) => expect(front.getByText(place).first()).toBeVisible()
  await phone.open('ProductPage', { brand: 'vrun', customer: 'ana', props: { id: '1297003' } })
  await buy()
  await front.getByText('editar').first().click()
  await front.getByText('seus endereços').click()
  await front.getByText(/^Avenida Faria Lima/).click()
  await front.getByText('Rápida').click()
  await goesTo('Avenida Faria Lima')
  await phone.back()

  await phone.openLink('vrun://produto/1292003')
  // This is the code of the address chosen in the basket. The first product page started with
  // another one for the same customer.
  await expect(front.getByLabel('CEP')).toHaveValue('04538-133')
  await buy()
  await goesTo('Avenida Faria Lima')
  await phone.back()

  // The same page would drop a purchase that follows another one within a second.
  await phone.back()
  // This is the first product again, below the second one. The code typed here has to win over the
  // address chosen earlier.
  await front.getByLabel('CEP').fill('50030230')
  await buy()
  await goesTo('50030-230')
})
