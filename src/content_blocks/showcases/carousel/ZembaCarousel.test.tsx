import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone, type PhoneOptions } from '../../../../testing/phone'
import type { CarouselItem } from './useCarouselItems'
import { ZembaCarousel, type ZembaCarouselProps } from './ZembaCarousel'

const cell = { type: 'zemba-product', prodId: '7', name: 'Caneca', price: 'R$ 10,00', stock: 'true' }

function carousel(props: ZembaCarouselProps, options?: PhoneOptions) {
  const phone = startPhone(options)
  phone.draw(<ZembaCarousel hotsite={{}} {...props} />)
  const marks = () =>
    phone.shell.calls.filter(({ operation }) => operation === 'setExternalParameters').map(({ args }) => args)
  return { ...phone, marks }
}
const extraParams = { chave: 'natal' }

test.each<[string, CarouselItem, string[], unknown[]]>([
  ['a product', { ...cell, extraParams }, ['teka://produto/7'], [[extraParams, true]]],
  [
    'a product in its video',
    { ...cell, extraParams, videoId: 'v&1' },
    ['teka://navigation/pilo://navigation/ofertasdatv?videoId=v%261&productIds=7&autoplay=true'],
    [[extraParams, false]],
  ],
  [
    'nothing for a video without product',
    { ...cell, prodId: undefined, videoId: 'v', extraParams },
    [],
    [[extraParams, false]],
  ],
])('a press opens %s', async (_case, item, links, told) => {
  const { shell, marks } = carousel(
    { content: { items: [item] }, configs: { brand: 'teka' } },
    { brand: 'teka' },
  )
  fireEvent.press(screen.getByText('Caneca'))
  await waitFor(() => expect(shell.links).toEqual(links))
  expect(marks()).toEqual(told)
})

test('shows open with the seller of the page, and what has no type of its own stays out', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  const show = {
    type: 'tvshow',
    day: 'Segunda',
    time: '18h',
    mainImage: 'a',
    hostImage: 'b',
    url: 'hotsite/tv?a=1',
  }
  const { shell } = carousel({
    hotsite: { component: { children: [show, { type: 'zemba-image' }] } },
    sellerId: '99',
  })
  fireEvent.press(await screen.findByText('Segunda'))
  await waitFor(() => expect(shell.links).toEqual(['pilo://navigation/hotsite/tv?a=1&sellerId=99']))
  expect(warn).toHaveBeenCalledWith('ZembaCarousel não suporta zemba-image como componente filho.')
  warn.mockRestore()
})

test('is busy while its products come, and draws nothing where none do', async () => {
  const phone = startPhone()
  await phone.breakBackEnd({ match: '/search/', status: 500 })
  jest.spyOn(console, 'warn').mockImplementation()
  phone.draw(<ZembaCarousel hotsite={{ component: { tag: 'oferta', title: 'Ofertas' } }} />)
  expect(screen.toJSON()).not.toBeNull()
  await waitFor(() => expect(screen.toJSON()).toBeNull())
  jest.restoreAllMocks()
})

describe('as cards', () => {
  const offer = { offerId: 'o1', additionalInfo: { buyboxToken: 't&1' }, pickupStoreIncluded: true }
  test.each([
    ['the offer shown', { ...cell, ...offer }, 'ovra://produto/7?buyboxToken=t%261&offerId=o1&isO2O=true'],
    ['a product without offer', cell, 'ovra://produto/7?isO2O=false'],
  ])('a press opens %s', async (_case, item, link) => {
    const { shell } = carousel({ content: { items: [item] } }, { brand: 'ovra' })
    fireEvent.press(screen.getByText('Caneca'))
    await waitFor(() => expect(shell.links).toEqual([link]))
  })

  test('a tag brings as many as published, and the action lists all', async () => {
    const { shell, requests } = carousel(
      { hotsite: { component: { tag: 'oferta', productsToShow: 2, title: 'Café & Cia' } } },
      { brand: 'ovra' },
    )
    fireEvent.press(await screen.findByText('ver mais'))
    expect(screen.getAllByText(/^R\$/)).toHaveLength(2)
    const asked = (await requests()).filter(({ path }) => path.endsWith('/product_cells_by_ids'))
    expect(shell.links).toEqual([
      `ovra://product-list?title=Caf%C3%A9%20%26%20Cia&productIds=${asked.map(({ query }) => query.productIds).join()}`,
    ])
  })

  test('a sold-out product says so, whatever else is true of it', () => {
    carousel({ content: { items: [{ ...cell, ...offer, stock: 'false' }] } }, { brand: 'ovra' })
    expect(screen.getByText('ops! vendemos todo o estoque')).toBeOnTheScreen()
    expect(screen.queryByText(/pegue ou receba/)).toBeNull()
  })
})
