import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../../../testing/passASecond'
import { startPhone } from '../../../../testing/phone'
import type { PublishedItem } from '../../../content_engine'
import { Gallery } from './Gallery'
import { galleryHelper } from './galleryHelper'

const product = { type: 'zemba-product', productId: '1291000' }
const productBanner = { type: 'zemba-product-banner', productId: '1291001', tagText: 'só hoje', opn: 'a' }
const department = {
  type: 'banner-card',
  mainTitle: 'Celulares',
  ivu: 'Sem selo',
  url: 'categoria/celulares',
}
const children: PublishedItem[] = [
  { type: 'zemba-image', small: 'http://pictures/tv', link: 'tvs', backgroundColor: 'red', chave: 'x' },
  product,
  productBanner,
  department,
  { type: 'zemba-text' },
]

describe('the slides of a published slideshow', () => {
  afterEach(() => jest.restoreAllMocks())
  const warnings = () => jest.spyOn(console, 'warn').mockImplementation()

  test('are made of its children, those of unknown type left out', async () => {
    const warn = warnings()
    startPhone()
    expect(await galleryHelper(children, 'home')).toMatchObject([
      { type: 'banner', backgroundColor: 'red', content: { link: 'tvs', extraParams: { chave: 'x' } } },
      { type: 'product', content: { prodId: '1291000' } },
      { type: 'product-banner', content: { prodId: '1291001', extraParams: { opn: 'a' } } },
      { type: 'department', component: { mainTitle: 'Celulares' } },
    ])
    expect(warn).toHaveBeenCalledWith('zemba-text not supported in zemba-slideshow gallery.')
  })

  test('lack a product that can’t be had', async () => {
    warnings()
    await startPhone().breakBackEnd({ match: 'product_cells_by_ids', status: 500 })
    expect(await galleryHelper(children.slice(1, 4), 'home')).toMatchObject([{ type: 'department' }])
  })
})

test('opens what is on its slides, with the offers of the page’s seller', async () => {
  const phone = startPhone()
  const configs = { brand: 'pilo' as const }
  phone.draw(<Gallery hotsite={{}} content={children.slice(1, 4)} configs={configs} sellerId="7" />)
  const names = await screen.findAllByText(/^Smartphone/)
  expect(screen.getAllByLabelText(/de 3$/)).toHaveLength(3)
  fireEvent.press(names[0]!)
  passASecond()
  fireEvent.press(screen.getByText('SÓ HOJE'))
  fireEvent.press(screen.getByText('Celulares'))
  await waitFor(() =>
    expect(phone.shell.links).toEqual([
      'pilo://produto/1291000?sellerId=7',
      'pilo://produto/1291001?sellerId=7',
      'pilo://navigation/categoria/celulares',
    ]),
  )
})

test('hands a picture to the page with its campaign', async () => {
  const press = jest.fn()
  const picture = { ...children[0], title: 'TVs' }
  startPhone().draw(<Gallery hotsite={{}} content={[picture]} onPress={press} />)
  fireEvent.press(await screen.findByLabelText('TVs'))
  expect(press).toHaveBeenCalledWith(expect.objectContaining({ link: 'tvs', chave: 'x' }))
})

test('shows what a product costs, or that it is sold out', () => {
  const cell = { prodId: '1', name: 'TV', price: 'R$ 900,00', rating: 4, installment: '9x de R$ 100,00' }
  const former = { title: 'R$ 990,00', type: 'PRICE_FROM' }
  const slides = [
    { type: 'product' as const, content: { ...cell, stock: 'true', priceHeadline: former } },
    { type: 'product' as const, content: { ...cell, stock: 'false' } },
    { type: 'product' as const, content: { ...cell, stock: 'true', priceHeadline: { title: cell.price } } },
  ]
  startPhone().draw(
    <Gallery flexTessikModel={{ content: {}, tessikInfo: {} }} content={{ children: slides }} />,
  )
  expect(screen.getAllByText('PRODUTO INDISPONÍVEL')).toHaveLength(1)
  expect(screen.getAllByText('R$ 900,00')).toHaveLength(2)
  expect(screen.getByText('R$ 990,00')).toHaveStyle({ textDecorationLine: 'line-through' })
})

test('draws nothing on its own', () => {
  startPhone().draw(<Gallery content={[]} />)
  expect(screen.toJSON()).toBeNull()
})
