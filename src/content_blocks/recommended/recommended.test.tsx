import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ActivityIndicator } from 'react-native'
import { startPhone } from '../../../testing/phone'
import type { BrandKey } from '../../core/brand'
import { Recommendation, type RecommendedProducts } from './Recommendation'
import { ZembaRichRelevance } from './ZembaRichRelevance'

const cells = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ prodId: `${index + 1}`, name: `Produto ${index + 1}` }))
const shelf = (count: number, ids = count): RecommendedProducts => ({
  title: 'Para você',
  placementId: 'home_page.rr1',
  placementStrategy: 'Vistos',
  productCells: cells(count),
  productIds: Array.from({ length: ids }, (_, index) => `${index + 1}`),
})

test.each<[BrandKey, string, object, number, boolean]>([
  ['pilo', 'three products', { data: shelf(3) }, 3, false],
  ['pilo', 'three of ten', { data: shelf(3, 10) }, 3, true],
  ['ovra', 'three of five ads', { data: { productCells: cells(5) }, qarvAdsRecomm: true }, 3, true],
  ['teka', 'whole pages', { data: shelf(7) }, 6, true],
  ['teka', 'a page that is all there is', { data: shelf(2) }, 2, true],
])('%s shows %s', (brand, _case, props, count, leadsOn) => {
  startPhone({ brand }).draw(<Recommendation {...props} />)
  expect(screen.getAllByText(/^Produto/)).toHaveLength(count)
  expect(Boolean(screen.queryByText(/ver todos|ver mais produtos/i))).toBe(leadsOn)
})

test('a product opens with its offer and place, once a second; each tap is counted', async () => {
  const phone = startPhone()
  const beacon = 'http://back.ends/worlds/test/recommendations/click/2'
  const pressed = {
    ...cells(2)[1]!,
    offerId: 'o',
    additionalInfo: { buyboxToken: 't' },
    adsInfo: { id: '2', clickTrackingURL: beacon, queryString: 'chave=rr&x=1' },
  }
  phone.draw(<Recommendation data={{ ...shelf(1), productCells: [cells(1)[0]!, pressed] }} />)
  fireEvent.press(screen.getByText('Produto 2'))
  fireEvent.press(screen.getByText('Produto 2'))
  const place = 'pfm_carac=Vistos&pfm_index=rr1&pfm_page=Home&pfm_pos=2&pfm_type=Recomendacao'
  await waitFor(() =>
    expect(phone.shell.links).toEqual([
      `pilo://produto/2?buyboxToken=t&offerId=o&isO2O=false&${place}&chave=rr&x=1`,
    ]),
  )
  await waitFor(async () =>
    expect((await phone.requests()).filter(({ path }) => path.includes('/click/'))).toHaveLength(2),
  )
})

test('on teka a product is placed by its page', async () => {
  const { shell, draw } = startPhone({ brand: 'teka' })
  draw(<Recommendation data={shelf(6)} />)
  fireEvent.press(screen.getByText('Produto 6'))
  await waitFor(() => expect(shell.links[0]).toContain('pfm_pos=2'))
})

test.each([
  [false, 'product-list?title=Para%20voc%C3%AA&productIds=1,2,3,4', 'pfm_page=home_page.rr1&pfm_pos=4'],
  [true, 'product-list?title=Para%20voc%C3%AA&qarvAds=1', 'pfm_pos=4'],
])('the whole selection opens as a list, sponsored: %s', async (qarvAdsRecomm, link, place) => {
  const { shell, draw } = startPhone()
  const { title, productCells, ...vendors } = shelf(4)
  draw(
    <Recommendation
      data={{ title, productCells, ...(!qarvAdsRecomm && vendors) }}
      qarvAdsRecomm={qarvAdsRecomm}
    />,
  )
  fireEvent.press(screen.getByText('Ver todos'))
  await waitFor(() => expect(shell.links).toHaveLength(1))
  expect(shell.links[0]).toContain(`pilo://${link}`)
  expect(shell.links[0]).toContain(place)
})

describe('a published shelf', () => {
  const publication = { component: { type: 'zemba-rich-relevance', placementId: 'cupons.rr1' } }
  const draw = () => <ZembaRichRelevance publicationData={publication} screenName="hotsite" />
  const isBusy = () => Boolean(screen.UNSAFE_queryByType(ActivityIndicator))

  test('is loaded for its own placement', async () => {
    const phone = startPhone()
    phone.draw(draw())
    expect(isBusy()).toBe(true)
    expect(await screen.findByText('Recomendados para você')).toBeOnTheScreen()
    expect(isBusy()).toBe(false)
  })

  test.each([
    ['the vendor is down', { status: 503 }],
    ['the vendor knows nothing of it', { body: { placements: [{ placement: 'outro' }] } }],
  ])('gives way to nothing where %s', async (_case, fault) => {
    const phone = startPhone()
    await phone.breakBackEnd({ match: 'recsForPlacements', ...fault })
    phone.draw(draw())
    await waitFor(() => expect(isBusy()).toBe(false))
    expect(screen.toJSON()).toBeNull()
  })
})
