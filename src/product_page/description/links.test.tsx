/*
 * Drives the whole product page on a simulated phone and checks where its links lead. Links that
 * leave the page are read from the phone's `shell.links`, the latest one last. The furniture test
 * also changes the store directly, to see the page redraw.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { sampleProducts, type SampleKind } from '../../../backends/catalogue/samples'
import { startPhone } from '../../../testing/phone'
import { productStore } from '../page/pageStore'
import { pageCall } from '../store/entities/catalogue'

async function open(kind: SampleKind) {
  const phone = startPhone()
  phone.open('ProductPage', { id: sampleProducts[kind] })
  // The product's code on screen shows that the page has loaded, so the tests can then query
  // without waiting.
  await screen.findByText(`(Cód. ${sampleProducts[kind]})`)
  return phone
}

test('a book’s first chapter opens in the shell', async () => {
  const { shell } = await open('bookWithFirstChapter')
  fireEvent.press(screen.getByText('Primeiro capítulo'))
  await waitFor(() => expect(shell.links.at(-1)).toMatch(/^pilo:\/\/navigation\/.+/))
})

test('furniture shows its dimensions, and links to its description even without them', async () => {
  await open('furniture')
  // A string matches the whole text, so 'Descrição do Produto' doesn't count as 'Descrição' here.
  expect(screen.queryByText('Descrição')).toBeNull()
  screen.getByText('Descrição do Produto')
  for (const side of ['Altura:', 'Largura:', 'Profundidade:']) screen.getByText(side)
  expect(screen.getAllByText(/^\d+ cm$/)).toHaveLength(3)

  const { pages, products } = productStore().getState().entities
  // Zero lengths count as unknown, so the dimensions disappear and the plain description link
  // returns.
  const product = { ...products[sampleProducts.furniture]!, dimensions: { height: 0, width: 0, depth: 0 } }
  const page = pages[`product/${product.id}`]!
  act(() => void productStore().dispatch(pageCall.success({ page, product }, page.id)))
  screen.getByText('Descrição')
  expect(screen.queryByText('Descrição do Produto')).toBeNull()
})

test('shows popular searches of the category, even from malformed data, and opens the one that is tapped', async () => {
  const { shell, breakBackEnd, open } = startPhone()
  // Of these four entries two can be used: one has a term but no links, the other a number, which
  // shows as the text '4711'.
  await breakBackEnd({
    match: 'suggestions/category',
    body: [null, { term: null }, { term: 'tv 50" 4k?', _links: null }, { term: 4711 }],
  })
  open('ProductPage', { id: sampleProducts.plain })
  await screen.findByText('4711')
  fireEvent.press(screen.getByText('tv 50" 4k?'))
  // Spaces become hyphens and the rest is percent-encoded: the quote turns into %22 and the
  // question mark into %3F.
  await waitFor(() => expect(shell.links.at(-1)).toMatch(/^https:\/\/[^/]+\/busca\/tv-50%22-4k%3F$/))
})
