/*
 * Plays the swipe game for books, from the choice of genres to the cards. The first journey likes
 * a book and opens a second game on top; the other lets loading fail at two points and then
 * changes the customer. Both start from the menu and reach the game through a link.
 */
import type { SimulatedShell } from '../../preview/shell'
import { expect, test, type Phone } from './phone'

const card = ({ front }: Phone) => front.getByTestId('card-on-top')
/**
 * The title is read from the first labelled element in the card, so two cards can be compared by
 * it.
 */
const titleOf = (phone: Phone) => card(phone).locator('[aria-label]').first().getAttribute('aria-label')

async function startBooks(phone: Phone, genres: string[]) {
  await phone.open('Menu', { brand: 'teka', customer: 'ana' })
  // The menu has to be in place before the link opens the game on top of it.
  await phone.appeared()
  await phone.openLink('teka://explore?sitePage=livros')
  for (const genre of genres) await phone.page.getByRole('button', { name: genre }).click()
  await phone.page.getByText('Manda livros!').click()
}

test('a reader chooses genres, gets cards with such books and reads a synopsis', async ({ phone }) => {
  const { page } = phone
  // A small screen, on which the card must still fit: the ratio of 1 below asks for all of it to
  // be visible.
  await page.setViewportSize({ width: 320, height: 568 })
  await startBooks(phone, ['Poesia', 'Terror'])
  await page.getByRole('button', { name: 'Como jogar, 1 de 2' }).click()
  await page.getByRole('button', { name: 'Como jogar, 2 de 2' }).click()
  await expect(card(phone)).toBeInViewport({ ratio: 1 })

  await page.getByRole('button', { name: 'Sinopse' }).click()
  // The synopsis is in a frame of its own, which a locator on the page doesn't search.
  await expect(page.frameLocator('iframe').getByText('Autor(a):')).toBeVisible()
  await page.getByRole('button', { name: 'Fechar' }).click()
  const first = await titleOf(phone)
  await page.getByRole('button', { name: 'Curti', exact: true }).click()
  await expect(page.getByText('Quero ler!', { exact: true })).toBeVisible()
  await page.getByText('OK, entendi').click()
  // Read after the like, when the next book is on top. It is compared again once the other game is
  // closed.
  const book = await titleOf(phone)
  expect(book).not.toBe(first)

  // The swipe game for all products opens on top of the one for books, which keeps its state.
  await phone.openLink('teka://explore')
  await page.getByRole('button', { name: 'Estilo' }).click()
  await page.getByText('Descobrir produtos!').click()
  await expect(phone.front.getByText('É um crush?')).toBeVisible()
  await expect(card(phone)).toBeVisible()
  await phone.back()
  await expect(phone.front.getByText('Imaginou na sua estante?')).toBeVisible()
  expect(await titleOf(phone)).toBe(book)
})

test('genres and books that fail to load can be retried, and the next customer chooses genres again', async ({
  phone,
}) => {
  const { page } = phone
  await phone.open('Menu', { brand: 'teka', customer: 'ana' })
  await phone.appeared()
  // Set before the link opens, so that the first request for genres already fails.
  await phone.breakBackEnd({ match: '/explore/profiles_livros', status: 503 })
  await phone.openLink('teka://explore?sitePage=livros')
  // The locator is looked up anew at each use, so it also finds the button of the second failure.
  const retry = page.getByText('Tentar novamente').last()
  await expect(retry).toBeVisible()
  await phone.mendBackEnds()
  // Now the genres load but the books fail, so the second retry is tested apart from the first.
  await phone.breakBackEnd({ match: '/product_cells_by_ids', status: 503 })
  await retry.click()
  await page.getByRole('button', { name: 'Fantasia' }).click()
  await page.getByText('Manda livros!').click()
  await expect(retry).toBeVisible({ timeout: 20_000 })
  await phone.mendBackEnds()
  await retry.click()
  await page.getByRole('button', { name: 'Como jogar, 1 de 2' }).click()
  await page.getByRole('button', { name: 'Como jogar, 2 de 2' }).click()
  await expect(card(phone)).toBeVisible()

  // Logs in another customer while the game is open. The cards of the previous one must go, and
  // the genres be asked again.
  await page.evaluate(() => (window.shell as SimulatedShell).login('bruno'))
  await expect(page.getByText('Selecione um ou mais gêneros acima')).toBeVisible()
  await expect(card(phone)).toBeHidden()
})
