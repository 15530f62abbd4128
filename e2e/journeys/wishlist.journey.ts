/*
 * Saves and removes favourites, from their own list and from the hearts on the home, and checks
 * that both places and the back end agree. A product is removed by holding it down until the app
 * offers the removal, which the tests do with single mouse steps. Counts taken before a change
 * serve as the measure for what comes after it.
 */
import { expect, test } from './phone'

test('looks through the saved products, removes one and reloads the list', async ({ phone }) => {
  await phone.open('Wishlist', { customer: 'clara' })
  const smartphone = phone.front.getByText('Smartphone Zelmo Nova 12')
  await smartphone.hover()
  // Stays pressed until the button shows, since a plain click would open the product instead.
  await phone.page.mouse.down()
  const remove = phone.page.getByRole('button', { name: 'Remover', exact: true })
  await expect(remove).toBeVisible()
  await phone.page.mouse.up()
  await remove.click()
  await expect(smartphone).toBeHidden()

  // Counts the requests for the list so far. It is called again after the pull, to see that the
  // list was really reloaded.
  const pages = async () => (await phone.requests()).filter(({ path }) => path === '/wishlist/saved').length
  const before = await pages()
  // Back to the top, where the list can be pulled down: the bargains may have loaded above the visible part.
  await phone.scrollTo(phone.front.getByText(/precinho ainda melhor/), -400)
  // Pulls 120 pixels down, with 10 sideways.
  await phone.drag([180, 200], [190, 320])
  await expect.poll(pages).toBeGreaterThan(before)
  // Still gone after the reload, so the back end has removed it too.
  await expect(smartphone).toBeHidden()

  const last = phone.front.getByText('Pelúcia Fofurê Preguiça')
  await phone.scrollTo(last)
  await last.click()
  await expect.poll(async () => (await phone.links())[0]).toMatch(/^pilo:\/\/produto\/\d+\?skuId=\d+&isO2O=/)
})

test('a visitor logs in and keeps what was saved', async ({ phone }) => {
  await phone.open('Wishlist', { brand: 'ovra' })
  await expect(phone.front.getByText('Mouse sem Fio Tecnara Ergo')).toBeVisible()
  await phone.front.getByText('LOGIN').click()
  await expect(phone.front.getByText('Smartphone Zelmo Nova 12')).toBeVisible()
  // What the visitor had saved has to stand beside the customer's own products, not give way to
  // them.
  await expect(phone.front.getByText('Mouse sem Fio Tecnara Ergo')).toBeVisible()
  await expect(phone.front.getByText('LOGIN')).toBeHidden()
})

test('a heart on the home saves the product, and empties once it is taken out of the favourites', async ({
  phone,
}) => {
  await phone.open('Home', { brand: 'vrun', customer: 'ana' })
  const home = phone.page.locator('[data-screen=Home]')
  const empty = home.getByRole('button', { name: 'Adicionar aos favoritos' })
  await phone.scrollTo(empty)
  // A saved product loses this label, so the count falls by one and is back at this value only
  // when its heart is empty again.
  const before = await empty.count()
  await empty.first().click()
  // The favourites are opened next, so the request to save has to be on its way first.
  await expect.poll(async () => (await phone.requests()).some(isSaving)).toBe(true)

  await phone.openLink('vrun://favorites')
  // The product saved last comes first.
  const saved = phone.front.getByTestId('wishlist').getByText('Mochila Passada Trekking').last()
  await saved.hover()
  await phone.page.mouse.down()
  await expect(phone.page.getByText('Atenção')).toBeVisible()
  await phone.page.mouse.up()
  await phone.page.getByText('Remover', { exact: true }).click()
  await expect(saved).toBeHidden()
  await phone.back()
  await expect(empty).toHaveCount(before)
})
/**
 * Declared below the test that uses it, which works because the test's body runs only after the
 * whole module has been read.
 */
const isSaving = ({ method, path }: { method: string; path: string }) =>
  method === 'POST' && path.endsWith('/wishlist/product')
