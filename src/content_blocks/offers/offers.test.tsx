/*
 * Tests the offer blocks in three ways: what disappears as time passes, where a press leads and
 * which campaign it tells first, and that data without content draws nothing. The first group runs
 * on a fake clock that starts shortly before midnight; the others go through a table of brands and
 * data.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone } from '../../../testing/phone'
import type { BrandKey } from '../../core/brand'
import { writeDate } from '../../core/formats'
import type { HomeOffers } from './HomeOffers'
import { Offers } from './Offers'
import { PiloOffers } from './PiloOffers'
import { Wow } from './Wow'

/**
 * Ten seconds before midnight in local time, as useDayEnd reckons in local time too.
 */
const evening = new Date(2026, 11, 17, 23, 59, 50)
/**
 * A date in the editors' notation: after(3) is '17/12/2026 23:59:53'.
 */
const after = (seconds: number) => writeDate(evening.valueOf() + 1000 * seconds, 'DD/MM/YYYY HH:mm:ss')
const cell = (prodId: string, more = {}) => ({
  prodId,
  name: `Produto ${prodId}`,
  price: 'R$ 10,00',
  ...more,
})
const today = { product: cell('1'), productIds: ['1', '2'], extraParams: [{ chave: 'dia' }] }
const allOffers = 'ver todas as ofertas'

describe('offers that end before the eyes of the customer', () => {
  // The clock is set before anything is drawn, since useDayEnd reads the time on the first render.
  beforeEach(() => jest.useFakeTimers({ now: evening }))
  afterEach(() => jest.useRealTimers())
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(1000 * seconds))

  test('hot offers leave one by one, and the offer of the day leads on by itself after the last', () => {
    const hotOffers = {
      title: 'corra',
      productCells: [cell('7', { finalDate: after(3) }), cell('8', { finalDate: after(5) })],
    }
    startPhone({ brand: 'ovra' }).draw(<Offers data={{ dailyOffer: today, hotOffers }} />)
    // The product of the day and the two hot ones.
    expect(screen.getAllByText(/^Produto/)).toHaveLength(3)
    // The link belongs to the hot offers here. The single one found after the last of them has
    // ended is the foot of the day's card.
    expect(screen.getAllByText(allOffers)).toHaveLength(1)
    // An offer leaves at the very moment of its end, because useRunning keeps only ends later than
    // now.
    pass(3)
    expect(screen.queryByText('Produto 7')).toBeNull()
    expect(screen.getByText('corra')).toBeOnTheScreen()
    pass(2)
    expect(screen.queryByText('corra')).toBeNull()
    expect(screen.getAllByText(allOffers)).toHaveLength(1)
  })

  test("the offer of the day counts to midnight, and only the next day's counts again", () => {
    const phone = startPhone({ brand: 'vrun' })
    const view = phone.draw(<Offers data={{ dailyOffer: today }} />)
    pass(1)
    expect(screen.getByText(/00h 00m 09s/)).toBeOnTheScreen()
    // The clock now stands at 00:00:01 of the next day.
    pass(10)
    // The same object again, so the end stays at the midnight that has passed.
    view.rerender(<Offers data={{ dailyOffer: today }} />)
    pass(1)
    expect(screen.queryByText(/termina em/)).toBeNull()
    // A copy with equal content counts as the next offer and gets the following midnight.
    view.rerender(<Offers data={{ dailyOffer: { ...today } }} />)
    pass(1)
    expect(screen.getByText(/23h 59m/)).toBeOnTheScreen()
  })

  test('the large offer loses its countdown with its end', () => {
    const data = { dailyOffer: today, finalDate: after(4) }
    startPhone().draw(<PiloOffers data={data} />)
    pass(1)
    expect(screen.getByText(/00:00:03/)).toBeOnTheScreen()
    pass(3)
    expect(screen.queryByText(/termina em/)).toBeNull()
    expect(screen.getByText('Produto 1')).toBeOnTheScreen()
  })
})

/**
 * Deliberately uneven: product 9 is published but has no cell, and product 7 has no campaign. A
 * campaign found by position on screen instead of by id would show up in the cases below.
 */
const hot = {
  title: 'Loucuras',
  productCells: ['1', '7', '8'].map((id) => cell(id, id === '8' ? { offerId: 'o8' } : {})),
  productIds: ['1', '7', '8', '9'],
  extraParams: [{ chave: 'a' }, undefined, { chave: 'c' }],
}
const blocks: Record<BrandKey, (data: HomeOffers) => React.JSX.Element> = {
  ovra: (data) => <Offers data={data} />,
  teka: (data) => <Wow brand="teka" data={data} />,
  pilo: (data) => <PiloOffers data={data} />,
  vrun: (data) => <Offers data={data} />,
}
const dailyPage = 'navigation/oferta-do-dia'
const dailyPageWithTitle = `${dailyPage}?title=ofertas%20do%20dia`
const listOf = (title: string) => `product-list?title=${title}&productIds=1,7,8,9`
const none = ''

// The columns are brand, name of the case, data, text to press, link without its scheme and the
// value of the campaign told.
test.each<[BrandKey, string, HomeOffers, string, string, string]>([
  ['ovra', 'that of the day', { dailyOffer: today, hotOffers: hot }, 'Produto 1', 'produto/1', 'dia'],
  ['ovra', 'all, below that of the day', { dailyOffer: today }, allOffers, dailyPageWithTitle, none],
  ['ovra', 'all, below hot ones', { dailyOffer: today, hotOffers: hot }, allOffers, dailyPage, none],
  ['vrun', 'all, of hot ones alone', { hotOffers: hot }, allOffers, listOf('ofertas%20do%20dia'), none],
  ['teka', 'all', { dailyOffer: { productCells: [cell('1')] } }, 'Ver todos', dailyPage, none],
  [
    'pilo',
    'the large one',
    { dailyOffer: { ...hot, product: cell('1') }, hotOffers: hot },
    'Produto 1',
    'produto/1?isO2O=false',
    'a',
  ],
  ['pilo', 'a small one', { hotOffers: hot }, 'Produto 8', 'produto/8?offerId=o8&isO2O=false', 'c'],
  [
    'pilo',
    'one after a missing one',
    { hotOffers: { ...hot, productCells: [cell('1'), cell('8')] } },
    'Produto 8',
    'produto/8?isO2O=false',
    'c',
  ],
  ['pilo', 'all', { hotOffers: hot }, 'Ver todos', listOf('Loucuras'), none],
])(
  'of the offers %s opens %s, after telling of its campaign',
  async (brand, _case, data, text, link, chave) => {
    const { shell, draw } = startPhone({ brand })
    passASecond()
    draw(blocks[brand](data))
    // Product 1 stands twice where a brand shows it both as offer of the day and as hot offer. The
    // first match is the day's card, the one whose campaign is 'dia'.
    const target = screen.getAllByText(text)[0]!
    fireEvent.press(target)
    // The second press must not open the link again; the list below holds exactly one.
    fireEvent.press(target)
    await waitFor(() => expect(shell.links).toEqual([`${brand}://${link}`]))
    const told = shell.calls.filter(({ operation }) => operation === 'setExternalParameters')
    // A campaign must be in the first call, followed by true. In the other cases no arguments may
    // have been told.
    expect(told[0]?.args ?? []).toEqual(chave ? [{ chave }, true] : [])
  },
)

// The data is present but has nothing to draw. In the second case the hot offer ended a billion
// seconds ago, about 31 years.
test.each<[BrandKey, HomeOffers]>([
  ['ovra', { dailyOffer: null, hotOffers: null }],
  [
    'ovra',
    { dailyOffer: { productIds: [] }, hotOffers: { productCells: [cell('7', { finalDate: after(-1e9) })] } },
  ],
  ['teka', { dailyOffer: { productCells: [] } }],
  ['pilo', { hotOffers: { productCells: [] } }],
])('%s draws no frame around nothing', (brand, data) => {
  startPhone({ brand }).draw(blocks[brand](data))
  expect(screen.toJSON()).toBeNull()
})
