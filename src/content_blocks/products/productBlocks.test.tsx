/*
 * Draws the product blocks on a simulated phone and checks what they show, what they ask of the
 * back end and where a press leads. The blocks start from published items that hold little more
 * than ids, so the tests wait for product names before they press or count anything. Calls and
 * links that reach the shell are recorded on the phone and compared afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ActivityIndicator } from 'react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone } from '../../../testing/phone'
import type { PublishedItem } from '../../content_engine'
import { getCurrentDateWithSum } from '../../core/formats'
import { HotOffersCarousel } from './carousels/HotOffersCarousel'
import { ProductsCarousel } from './carousels/ProductsCarousel'
import { RecommendationsCarousel } from './carousels/RecommendationsCarousel'
import { DailyOfferList } from './DailyOfferList'
import { FilterButton } from './FilterButton'
import { ProductsGrid } from './grid/ProductsGrid'

const ids = ['1291000', '1291001', '1291002']
const items = ids.map((productId) => ({ productId }))
const grid = (children: PublishedItem[]) => ({ component: { type: 'zemba-product-grid', children } })
/**
 * Finds products by the start of their names. It throws while there are none, which is what makes
 * waitFor try again until they have come.
 */
const names = () => screen.getAllByText(/^(Smartphone|Smartwatch) /)
const isBusy = () => Boolean(screen.UNSAFE_queryByType(ActivityIndicator))
/**
 * One entry for each request so far, which shows how the ids were spread over the requests.
 */
const askedIds = async (phone: ReturnType<typeof startPhone>) =>
  (await phone.requests()).map(({ query }) => query.productIds)

describe('the grid of products', () => {
  test('opens a product after telling the shell of its campaign, the later of two items', async () => {
    const phone = startPhone()
    // The first product stands here twice with different campaigns, and one item has no product
    // id.
    const children = [
      { productId: ids[0], chave: 'a' },
      {},
      ...items.slice(1),
      { productId: ids[0], opn: 'b' },
    ]
    phone.draw(<ProductsGrid publicationData={grid(children)} />)
    await waitFor(() => expect(names()).toHaveLength(4))
    // Each product is asked for by itself, the repeated one twice, and the item without an id not
    // at all.
    expect(await askedIds(phone)).toEqual([...ids, ids[0]])
    fireEvent.press(names()[0]!)
    // The first tile was pressed, yet the campaign is that of the last item with the same id: 'b',
    // not 'a'.
    expect(phone.shell.calls).toContainEqual({
      module: 'ShellEventManager',
      operation: 'setExternalParameters',
      args: [{ opn: 'b' }, true],
    })
    passASecond()
    fireEvent.press(names()[2]!)
    // The first press opened a link too, so the link of the second press is at index 1.
    await waitFor(() => expect(phone.shell.links).toHaveLength(2))
    // The index of 4 is the item's place among the children counted from 1, with the empty item
    // included.
    expect(phone.shell.links[1]).toBe(
      `pilo://produto/${ids[2]}?pfm_carac=Tessik&pfm_index=4&pfm_page=Oferta%20do%20Dia&pfm_type=Vitrine&hl=lower`,
    )
  })

  test('leaves a press to the hotsite that draws it', async () => {
    const phone = startPhone()
    const press = jest.fn()
    phone.draw(<ProductsGrid publicationData={grid(items)} screenName="hotsite" onPress={press} />)
    // The press is inside waitFor because names() throws until products are there. It succeeds
    // once, and the waiting ends with it.
    await waitFor(() => fireEvent.press(names()[1]!))
    expect(press).toHaveBeenCalledWith(expect.objectContaining({ prodId: ids[1] }))
    expect(phone.shell.links).toEqual([])
  })

  test('is busy until its products come, and draws nothing where none do', async () => {
    const phone = startPhone()
    // Only the second id gets an empty answer, so two of the three names are expected and the grid
    // must still stop being busy.
    await phone.breakBackEnd({ match: ids[1]!, body: { data: [] } })
    phone.draw(<ProductsGrid publicationData={grid(items)} />)
    // Checked straight after drawing, before any wait gives an answer time to arrive.
    expect(isBusy()).toBe(true)
    await waitFor(() => expect(names()).toHaveLength(2))
    expect(isBusy()).toBe(false)

    await phone.breakBackEnd({ match: 'product_cells_by_ids', status: 500 })
    // Keeps warnings about the failing requests out of the test output; the mock is undone at the
    // end of the test.
    jest.spyOn(console, 'warn').mockImplementation()
    phone.draw(<ProductsGrid publicationData={grid(items)} />)
    // A null tree means that nothing is left, not even the activity indicator.
    await waitFor(() => expect(screen.toJSON()).toBeNull())
    jest.restoreAllMocks()
  })

  // The second and third cases each change one thing against the first, which shows that both the
  // brand and the type of page matter.
  test.each([
    ['ovra', 'offer', 3],
    ['ovra', 'category', 0],
    ['teka', 'offer', 0],
  ] as const)(
    'lists payment conditions in %s on a page of type %s: %i',
    async (brand, hotsiteType, count) => {
      const phone = startPhone({ brand })
      const configs = { brand, dailyOfferType: 'cell' }
      phone.draw(<ProductsGrid publicationData={grid(items)} configs={configs} hotsiteType={hotsiteType} />)
      // Without this wait a count of 0 would hold simply because no product had been drawn yet.
      await waitFor(() => expect(names()).toHaveLength(3))
      expect(screen.queryAllByText(/^(No boleto|Receba R\$|à vista)/)).toHaveLength(count)
    },
  )
})

test('a carousel keeps its place until its products are there, and hands on the pressed one', async () => {
  const phone = startPhone()
  const press = jest.fn()
  phone.draw(<ProductsCarousel title="Celulares" items={items} productImageSize={140} onPress={press} />)
  // Checked before the first wait: the carousel already has a height in numbers while its title
  // and products are still to come.
  expect(screen.toJSON()).toMatchObject({ props: { style: { height: expect.any(Number) as number } } })
  await screen.findByText('Celulares')
  fireEvent.press(names()[1]!)
  // The second argument is the position in the list, counted from 0.
  expect(press).toHaveBeenCalledWith(expect.objectContaining({ prodId: ids[1] }), 1)
})

// Both brands are given the same title; ovra turns its first letter into a small one.
test.each([
  ['ovra', 'quem viu, viu também'],
  ['teka', 'Quem viu, viu também'],
] as const)('recommendations are titled as %s writes', async (brand, title) => {
  const phone = startPhone({ brand })
  phone.draw(
    <RecommendationsCarousel
      recommendations={{ title: 'Quem viu, viu também', products: ids.map((id) => ({ id })) }}
      screenProps={{ configs: { brand } }}
      productImageSize={140}
      onPress={jest.fn()}
    />,
  )
  expect(await screen.findByText(title)).toBeTruthy()
})

describe('hot offers', () => {
  const draw = async (finalDate: string) => {
    startPhone().draw(
      <HotOffersCarousel offers={items} finalDate={finalDate} productImageSize={140} onPress={jest.fn()} />,
    )
    await waitFor(() => names())
    // Waits 1.1 seconds of real time, so that a countdown in seconds has moved on at least once.
    // Within act, React applies the updates that this causes.
    await act(() => new Promise((resolve) => setTimeout(resolve, 1100)))
  }
  test('count all hours that are left', async () => {
    await draw(getCurrentDateWithSum(26, 'hours'))
    // Just under 26 hours are left by now. The hours go past 24 instead of turning into days, and
    // the seconds are left open because loading takes a varying time.
    expect(screen.getByText(/^Acaba em 25:59:\d\d$/)).toBeTruthy()
  })
  test('stay without a countdown once it is over', async () => {
    // The names are awaited in draw, so this also shows that the offers themselves stay after
    // their end.
    await draw(getCurrentDateWithSum(-1, 'hours'))
    expect(screen.queryByText(/Acaba em/)).toBeNull()
  })
})

describe('the list of offers', () => {
  // The first offer has a page of its own, the second only its product.
  const offers = [{ productId: ids[0], href: 'hotsite/celulares' }, { productId: ids[1] }]

  test('opens the page of an offer, else the product', async () => {
    const phone = startPhone()
    phone.draw(<DailyOfferList offers={offers} />)
    await waitFor(() => fireEvent.press(names()[0]!))
    await waitFor(() => expect(phone.shell.links).toEqual(['pilo://navigation/hotsite/celulares']))
    // Drawn afresh for the second press, while the phone keeps the link of the first; the new one
    // is therefore at index 1.
    phone.draw(<DailyOfferList offers={offers} />)
    await waitFor(() => fireEvent.press(names()[1]!))
    await waitFor(() => expect(phone.shell.links[1]).toBe(`pilo://produto/${ids[1]}`))
  })

  test('stays inside a feature that has its own pages', async () => {
    const navigate = jest.fn()
    startPhone().draw(
      <DailyOfferList
        offers={offers}
        navigation={{ navigate }}
        screenProps={{ configs: { standalone: true } }}
      />,
    )
    await waitFor(() => fireEvent.press(names()[0]!))
    // The href of the offer arrives as link, together with the product that was loaded for it.
    const item = expect.objectContaining({ prodId: ids[0], link: 'hotsite/celulares' }) as object
    expect(navigate).toHaveBeenCalledWith('Hotsite', { item, fetchSlug: true })
  })
})

test('the filter button counts choices, but not the category that the page is about', () => {
  // All options of such a filter are chosen, so its count is the number of choices it adds.
  const filter = (id: string, count: number) => ({
    id,
    filtered: true,
    options: Array.from({ length: count }, () => ({ filtered: true })),
  })
  const phone = startPhone()
  const draw = (filters: ReturnType<typeof filter>[]) =>
    phone.draw(
      <FilterButton
        title="filtrar"
        filters={filters}
        categoryFilterIds={['categoria']}
        onPress={jest.fn()}
      />,
    )
  draw([filter('marca', 2)])
  expect(screen.getByText(' (2)')).toBeTruthy()
  // The one choice belongs to an id in categoryFilterIds and is not counted. With nothing to
  // count, the button leaves out the brackets altogether instead of writing (0).
  draw([filter('categoria', 1)])
  expect(screen.queryByText(/\(/)).toBeNull()
})
