/*
 * Draws the banner in a simulated phone with prepared back-end answers, and checks what shows and
 * which links open. The first test follows the home banner from its tiles to their deep links. The
 * second covers the search, where answers may come in another order than the requests.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../../../testing/passASecond'
import { startPhone } from '../../../../testing/phone'
import { KelmDailyOfferSearchContainer } from './KelmDailyOfferSearchContainer'
import { KelmOffer } from './KelmOffer'

const offer = (code: string) => ({ code, description: `Oferta ${code}`, priceTo: 30 })
/**
 * The first product of a category is the one that the banner takes; the slash in its code also
 * puts the escaping in links to the test.
 */
const categories = ['a', 'b', 'c', 'd'].map((name) => ({ name, products: [offer(`${name}/1`), offer(name)] }))

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test('leads from the home to its offer, to one of each of three categories, and to all', async () => {
  const phone = startPhone({ brand: 'ovra' })
  // The empty category counts as one of the three, so a, `vazia` and b leave two tiles, and c is
  // cut off.
  const aggregation = [categories[0], { name: 'vazia' }, ...categories.slice(1)]
  await phone.breakBackEnd({ match: '/kelm-offer', body: { featuredOffer: offer('50% off'), aggregation } })
  phone.draw(<KelmOffer />)
  const all = await screen.findByText('ver todos')
  expect(screen.queryByLabelText('Oferta c/1')).toBeNull()
  const offers = ['Oferta 50% off, R$ 30,00', 'Oferta a/1', 'Oferta b/1'].map((label) =>
    screen.getByLabelText(label),
  )
  for (const place of [...offers, all]) {
    fireEvent.press(place)
    passASecond()
  }
  // Codes are escaped: `50% off` becomes `50%25%20off`, and the slash in `a/1` becomes `%2F`, so
  // it doesn't split the path.
  await waitFor(() =>
    expect(phone.shell.links).toEqual([
      'ovra://kelm-offer/50%25%20off',
      'ovra://kelm-offer/a%2F1?hideSeeMoreOffers=true',
      'ovra://kelm-offer/b%2F1?hideSeeMoreOffers=true',
      'ovra://kelm',
    ]),
  )
})

test('a search shows its own offer, however late that of the one before comes; or none', async () => {
  const phone = startPhone({ brand: 'ovra' })
  await phone.breakBackEnd({ match: 'kelm-offer/tv', body: offer('tv') })
  await phone.breakBackEnd({ match: 'kelm-offer/livro', body: offer('livro') })
  // Keeps back the answer for `tv` until the banner for `livro` has shown.
  const release = phone.holdBackEnd('kelm-offer/tv')
  const { rerender } = phone.draw(<KelmDailyOfferSearchContainer searchTerm="tv" />)
  rerender(<KelmDailyOfferSearchContainer searchTerm="livro" />)
  expect(await screen.findByLabelText(/^Oferta livro/)).toBeTruthy()
  release()
  rerender(<KelmDailyOfferSearchContainer searchTerm="nada disso" />)
  await waitFor(async () => expect((await phone.requests()).at(-1)?.path).toContain('nada'))
  expect(screen.queryByText('aqui tem desconto')).toBeNull()
})
