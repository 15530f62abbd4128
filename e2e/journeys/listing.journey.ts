/*
 * Drives the Hotsite screen as a search, a category and a campaign page, and checks filters,
 * sorting, loading on and failures. The helpers take the phone as an argument, since each test has
 * its own, and they look in the screen in front. The first test is one long path in which every
 * step starts from the state that the step before left behind.
 */
import { expect, test, type Phone } from './phone'

const search = { slugURL: '/busca?s_term=smart&sourcetype=search', searchString: 'smart' }
const products = (phone: Phone) =>
  phone.front.getByTestId('hotsite').getByRole('button').filter({ hasText: /R\$ / })
/** The prices from top to bottom. The list recycles its rows, so their order in the document is arbitrary. */
const pricesInOrder = (phone: Phone) =>
  phone.front.getByText(/^R\$ /).evaluateAll((texts) =>
    texts
      .filter((text) => getComputedStyle(text).textDecorationLine !== 'line-through')
      .map((text) => ({ top: text.getBoundingClientRect().top, text: text.textContent }))
      .sort((one, other) => one.top - other.top)
      .map(({ text }) => Number(text.replace(/\D/g, ''))),
  )
/**
 * Matches only the start of the name, so the button is found both as "filtrar" and as "filtrar
 * (1)".
 */
const filters = (phone: Phone) => phone.front.getByRole('button', { name: /^filtrar/ })

test('searches, filters, sorts, resets the filters, scrolls on, opens a product and comes back to its place', async ({
  phone,
}) => {
  await phone.open('Hotsite', { props: search })
  const total = phone.front.getByText(/resultados encontrados/)
  await expect(total).toBeVisible()
  // Remembers the count without filters, to compare it after the reset.
  const all = await total.innerText()

  await filters(phone).click()
  await phone.page.getByRole('button', { name: 'Visara', exact: true }).click()
  await expect(phone.page.getByText('aplicar')).toBeVisible()
  await phone.page.getByRole('button', { name: 'Menores Preços' }).click()
  await phone.page.getByRole('button', { name: 'ver produtos' }).click()
  // Waits for the filtered results. The prices below are read once without waiting, and could
  // otherwise come from the old list.
  await expect(products(phone).first()).toContainText('Visara')
  await expect(filters(phone)).toHaveText('filtrar (1)')
  // Only the digits are kept: "R$ 1.299,90" becomes 129990, so prices are compared as whole
  // numbers.
  const prices = await pricesInOrder(phone)
  // A list of one price or none would always pass as sorted.
  expect(prices.length).toBeGreaterThan(1)
  expect(prices).toEqual(prices.toSorted((one, other) => one - other))

  await phone.front.getByRole('button', { name: 'DESFAZER FILTROS' }).click()
  await expect(total).toHaveText(all)
  await expect(filters(phone)).toHaveText('filtrar')

  // Scrolls until a further page is asked for. A request without an offset gives NaN, which is not
  // at least 20, so it doesn't count.
  await phone.scrollUntil(async () => {
    const asked = await phone.requests()
    return asked.some(({ path, query }) => path === '/search/search' && Number(query.offset) >= 20)
  }, 2500)
  const product = products(phone).last()
  // The text of a product has several lines; with the m flag, the expression picks the one that
  // holds " - ".
  const [name = ''] = /^.* - .*$/m.exec(await product.innerText()) ?? []
  await product.click()
  await expect
    .poll(async () => (await phone.links()).at(-1))
    .toMatch(/^pilo:\/\/produto\/\d+\?.*pfm_carac=smart/)
  await phone.back()
  // Being in the viewport, and not just in the document, shows that the list came back to its
  // place.
  await expect(phone.front.getByText(name).first()).toBeInViewport()
})

test('corrects a misspelt search, and searches for the words as typed when asked', async ({ phone }) => {
  await phone.open('Hotsite', {
    brand: 'ovra',
    props: { slugURL: '/busca?s_term=geladera&sourcetype=search', searchString: 'geladera' },
  })
  await phone.front.getByText('em vez disso, pesquisar por: geladera').click()
  await expect(phone.front.getByText('Nenhum resultado encontrado')).toBeVisible()
})

test('finds a toy by whom it is for', async ({ phone }) => {
  await phone.open('Hotsite', { props: { slugURL: '/categoria/brinquedos' } })
  await phone.front.getByRole('button', { name: 'menina' }).click()
  await phone.front.getByText('VER BRINQUEDOS').click()
  await expect(phone.front.getByText(/resultados encontrados/)).toBeVisible()
  // The answer to whom the toy is for counts as one filter.
  await expect(filters(phone)).toHaveText('filtrar (1)')
})

test('a listing whose search is down loads again on retry', async ({ phone }) => {
  // Without a number of times the fault stays, so it must be mended before the retry.
  await phone.breakBackEnd({ match: 'GET /search/search', status: 503 })
  await phone.open('Hotsite', { brand: 'teka', props: { slugURL: '/hotsite/smart-friday' } })
  await expect(phone.front.getByText('Falha na conexão!')).toBeVisible()
  await phone.mendBackEnds()
  await phone.front.getByRole('button', { name: 'tentar novamente' }).click()
  await expect(phone.front.getByText(/resultados encontrados/)).toBeVisible()
})
