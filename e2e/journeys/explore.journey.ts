import { expect, test, type Phone } from './phone'

/** Opens the swipe game of a customer who has yet to choose profiles, and chooses two. */
async function startGame(phone: Phone) {
  await phone.open('ExploreTeka', { brand: 'teka', customer: 'ana' })
  await phone.page.getByRole('button', { name: 'Tecnologia' }).click()
  await phone.page.getByText('Estilo', { exact: true }).click()
  await phone.page.getByText('Descobrir produtos!').click()
  await expect(card(phone)).toBeVisible()
}
const card = ({ page }: Phone) => page.getByTestId('card-on-top')
const nameOf = async (phone: Phone) => card(phone).locator('[aria-label]').first().getAttribute('aria-label')

/** Drags the card on top by a part of the window's width, and holds it there. */
async function drag(phone: Phone, part: number) {
  const box = (await card(phone).boundingBox())!
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2]
  await phone.page.mouse.move(x, y)
  await phone.page.mouse.down()
  await phone.page.mouse.move(x + part * phone.page.viewportSize()!.width, y + 5, { steps: 12 })
}

test('likes and dislikes by mouse and button, and finds what was liked among the favourites', async ({
  phone,
}) => {
  await startGame(phone)
  const liked = (await nameOf(phone))!
  await drag(phone, 0.2)
  await phone.page.waitForTimeout(100)
  await phone.page.mouse.up()
  await expect.poll(() => nameOf(phone)).toBe(liked)

  // Dragged past the middle, the card shows the answer before the button is released.
  await drag(phone, 0.55)
  await expect(phone.page.getByText('Curti!', { exact: true })).toBeVisible()
  await phone.page.mouse.up()
  await phone.page.getByText('OK, entendi').click()
  await drag(phone, -0.55)
  await phone.page.mouse.up()
  await phone.page.getByText('OK, entendi').click()

  for (let dealt = 0; dealt < 15; dealt++) {
    await phone.page.waitForTimeout(250)
    await phone.page.getByRole('button', { name: 'Não curti' }).click()
    await expect(card(phone)).toBeVisible()
  }
  await phone.page.getByRole('tab', { name: 'Favoritos' }).click()
  await phone.page.getByTestId('wishlist').getByText(liked).last().click()
  await expect.poll(async () => (await phone.links()).at(-1)).toContain('pfm_carac=favoritos')
})

test('everything fits on a small phone', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 })
  await startGame(phone)
  const parts = [
    phone.page.getByText('É um crush?'),
    card(phone),
    ...['Compartilhar', 'Não curti', 'Curti', 'Adicionar ao carrinho'].map((name) =>
      phone.page.getByRole('button', { name, exact: true }),
    ),
    phone.page.getByRole('tab', { name: 'Favoritos' }),
  ]
  for (const part of parts) await expect(part).toBeInViewport({ ratio: 1 })
  const [cards, button] = await Promise.all([parts[1]!.boundingBox(), parts[3]!.boundingBox()])
  expect(cards!.y + cards!.height).toBeLessThanOrEqual(button!.y + 1)
})
